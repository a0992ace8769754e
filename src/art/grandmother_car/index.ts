import './granny_parts.ts';
import './granny_eyes.ts';
import './granny.ts';
import './granny_talks.ts';
