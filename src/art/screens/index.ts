import './chrome.ts';
import './kitchen.ts';
import './title.ts';
import './title_baby.ts';
