import './front_parts.ts';
import './moods.ts';
