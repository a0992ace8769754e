// All noises, and Pogo's song.
import { car } from './car.ts';
import { food } from './food.ts';
import { house } from './house.ts';
import { pets } from './pets.ts';
import { signals } from './signals.ts';

export const effects = { ...signals, ...house, ...car, ...food, ...pets };
