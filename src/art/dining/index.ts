/** The dining table. */
import './tray.ts';
