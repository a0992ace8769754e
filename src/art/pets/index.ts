import './parrot.ts';
import './parrot-parts.ts';
import './rabbit.ts';
import './rabbit-parts.ts';
