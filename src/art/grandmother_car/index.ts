import './granny_parts.ts';
import './granny_eyes.ts';
import './granny.ts';
import './granny_talks.ts';
import './car_ninu.ts';
import './car.ts';
import './drives.ts';
import './car_states.ts';
