import './crib.ts';
import './cupboard.ts';
import './guides.ts';
import './scene.ts';
import './wishes.ts';
import './toys.ts';
import './ninu/index.ts';
