import './arrival.ts';
