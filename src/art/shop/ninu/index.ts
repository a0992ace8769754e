import './book.ts';
import './gestures.ts';
import './naming.ts';
import './spare.ts';
import './states.ts';
import './till.ts';
