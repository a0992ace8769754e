import './guides.ts';
import './scene.ts';
import './wishes.ts';
