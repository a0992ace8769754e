/** All clips of the game. Each folder lists its own. */
import './ninu/index.ts';
import './guides/index.ts';
import './screens/index.ts';
import './pets/index.ts';
import './family/index.ts';
import './nursery/index.ts';
import './shop/index.ts';
import './kitchen/index.ts';
import './counter/index.ts';
import './dining/index.ts';
