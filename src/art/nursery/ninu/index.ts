import './acts.ts';
import './balloons.ts';
import './looks.ts';
import './parts.ts';
import './start-says.ts';
import './states.ts';
import './talks.ts';
