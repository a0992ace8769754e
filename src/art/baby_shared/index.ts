import './bubble.ts';
import './carried.ts';
import './eyes.ts';
import './front_parts.ts';
import './moods.ts';
import './outside.ts';
import './reactions.ts';
import './turned_parts.ts';
