import './carried.ts';
import './food.ts';
import './oven-moods.ts';
import './oven-moves.ts';
import './pours.ts';
import './states.ts';
import './table-moods.ts';
import './talks.ts';
