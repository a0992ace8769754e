/** What a child knows of the supermarket. */
import { rows } from '../../src/library/goods.ts';
import type { Knows } from './eyes.ts';

/** The shelf views, as they stand in `zoomScreen`. */
const VIEWS = ['inZoomdairy', 'inZoomutensil', 'inZoomother', 'inZoomvegetables'];
/** Of most there are several on the shelf. */
const ONE_OF = ['', 1, 2, 3, 4, 5, 6];

export const shop: Knows = {
  arrows: ['btnIcon', 'btnCounter', 'btnOut'],
  // Where nothing is wished for, the hand points: the car's door, the grandmother, the card and the cashier.
  wishes: {
    h_carninu: ['car.ninuhit', 'dropninu1'],
    h_book: ['hit_book', 'ninu2.ninuhit'],
    h_askfront: ['ninu2', 'dropfrontninu'],
    h_dairysec: ['hitdairy'],
    h_utensilsec: ['hitutensil'],
    h_foodsec: ['hitfood'],
    h_fruitsec: ['hitfruit'],
    h_opendoor: ['hitdoor1'],
    h_askcar: ['outninu', 'hitdoor1'],
  },
  looks(eyes) {
    if (!eyes.sees('chklist.inchk')) return undefined;
    if (eyes.holds) return eyes.at('zoomtrollyhit2');
    const view = VIEWS.map(name => `zoomScreen.${name}`).find(path => eyes.sees(path));
    const listed = (good: string) => ['', 1].some(n => eyes.sees(`chklist.inchk.chk_${good}${n}`));
    // She knows the goods by their pictures.
    const [missing] = rows.find(([good]) => listed(good) && !eyes.sees(`${view}.zoomtrolly.tr_${good}`)) ?? [];
    // Behind a glass door the first tap slides it open.
    return missing ? eyes.first(ONE_OF.map(n => `${view}.inpanel.${missing}${n}`)) : undefined;
  },
};
