import './dishes.ts';
