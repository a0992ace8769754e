import './hands.ts';
