/** The controller: everything that leads from the title through the levels and back. */
import './pause.ts';
import { createWelcome } from './screens.ts';

export const startController = () => createWelcome();
