import './start.ts';
