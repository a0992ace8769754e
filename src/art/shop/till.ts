/** The card machine's window: a box opens, coins fall into it, and it shines. */
import { level2, loop, play, stop } from '../../game/story.ts';
import { at, clip, holder, oval, pops, shape } from '../../library/clips.ts';
import { words } from '../../library/words.ts';

shape('Symbol2', { path: 'M-60 -19H60V19H-60Z', fill: '#ffd463', stroke: '#c98a2b', width: 2 });
holder('sctext', words('+ $ $', 0, 0, { size: 26, ink: '#ffd463' }));
shape('glow_Glow3', { path: oval(0, 0, 40), fill: 'rgba(255,255,255,0.5)' });
shape('glow_Glow4', { path: oval(0, 0, 58), fill: 'rgba(255,255,255,0.2)' });
clip('glow_Star2', { star: at('glow_Star', 0, 0) }, { frames: 20 });
clip(
  'glow_Starmain',
  {
    burst: at('glow_Star2', 0, 0, { on: '2-14' }),
    disc: at('glow_Glow3', 0, 0, { scale: 0.536, on: '2-9' }),
    ring: at('glow_Glow4', 0, 0, { scale: 0.347, on: '0-12' }),
  },
  { frames: 15 },
);
clip(
  'Mc_Coindrop',
  { coin: at('coinanim', 0, 0, { scale: 0.918, on: '0-12', move: { 12: { dy: 29 } } }) },
  { frames: 27 },
);

clip(
  'Mc_moneymachinecopy',
  { sign: at('sctext', 60, -60, { mirror: true, ...pops('11-16', '32-37', 0.6) }) },
  {
    frames: 50,
    stops: [0],
    scripts: { 16: () => play('moneySound', 'moneySND') },
    end() {
      stop('moneySND');
      loop('LaughSound', 'laughSND');
      level2.send('counterninu', 'laugh');
      level2.send('lady', 'normal');
    },
  },
);
