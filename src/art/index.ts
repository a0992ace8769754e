/** All clips of the game. Each folder lists its own. */
import './baby_shared/index.ts';
import './screens/index.ts';
import './level_pages/index.ts';
import './level1/index.ts';
import './level1_baby/index.ts';
import './pets/index.ts';
import './grandmother_car/index.ts';
import './level2/index.ts';
