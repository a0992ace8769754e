import './parrot.ts';
import './parrot-parts.ts';
import './rabbit.ts';
import './rabbit-hops.ts';
import './rabbit-meals.ts';
import './rabbit-parts.ts';
