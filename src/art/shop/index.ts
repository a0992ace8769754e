import './goods.ts';
import './guides.ts';
import './scene.ts';
import './trolleys.ts';
import './views.ts';
import './wishes.ts';
