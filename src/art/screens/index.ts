import './chrome.ts';
import './credits.ts';
import './how_to_play.ts';
import './kitchen.ts';
import './panel.ts';
import './title.ts';
import './title_baby.ts';
