import './parrot.ts';
import './parrot_parts.ts';
import './rabbit.ts';
import './rabbit_parts.ts';
