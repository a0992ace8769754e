/** Ninu out of doors, turned to the side, her money bag over her shoulder. */
import { game, level2, loop, stop } from '../../game/story.ts';
import { at, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { type Turned, turned } from './turned.ts';
import { calm, clapping, crying, fretting, laughing, sobbing, watching } from './turned_moods.ts';

const bag = at('monybag', 19.8, 75.4, { with: 'body', below: 'nearArm' });

/** A mood of hers as it is out of doors. */
export const withBag = <Mood extends Turned>(mood: Mood) => ({
  ...mood,
  add: { bag },
  show: { ...mood.show, hair: swap('babyhairL') },
});

pose('Babystndstp5normal', turned, withBag(calm));
pose('Babystndstp5watch', turned, withBag(watching));
pose('Babystndstp5tense', turned, withBag(fretting));
pose('Babystndstp5sob', turned, withBag(sobbing));
pose('Babystndstp5cry', turned, withBag(crying));
pose('Babystndstp5clap', turned, withBag(clapping));

/** She is out of the car: three laughs, and she waits to go in. */
pose('Babystndstp5laughcopy2', turned, {
  ...withBag(laughing(10)),
  times: [3, 'laughCount', 'plays on'],
  end: { 2: () => level2.send('outninu1', 'normal') },
});
/** She has laughed: the arrow into the shop is there. */
pose('Babystndstp5laugh', turned, {
  ...withBag(laughing()),
  times: [3, 'laughCount'],
  end: {
    2() {
      const arrow = level2.find('btnIcon');
      if (arrow) arrow.visible = arrow.tappable = true;
      game.responseTime = 0;
      loop('highlightSound', 'highlightSND');
      level2.send('ninu1', 'normal');
      stop('laughSND');
    },
  },
});
