import './closing.ts';
import './corner.ts';
import './credits.ts';
import './how-to-play.ts';
import './pages.ts';
import './panel.ts';
import './title-ninu.ts';
import './title.ts';
