import './carried.ts';
import './cuts.ts';
import './cutter.ts';
import './fridge.ts';
import './plate.ts';
import './skewer.ts';
import './states.ts';
import './talks.ts';
