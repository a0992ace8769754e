import './cut-fruit.ts';
import './water.ts';
