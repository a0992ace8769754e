import './bubble.ts';
import './carried.ts';
import './eyes.ts';
import './front-parts.ts';
import './moods.ts';
import './outside.ts';
import './reactions.ts';
import './turned-parts.ts';
