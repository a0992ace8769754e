import './hands.ts';
import './thought.ts';
