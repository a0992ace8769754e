/** The dining table. */
import './bites.ts';
import './guides.ts';
import './looks.ts';
import './meals.ts';
import './ninu.ts';
import './scene.ts';
import './sentences.ts';
import './served.ts';
import './talks.ts';
import './tray.ts';
import './wishes.ts';
