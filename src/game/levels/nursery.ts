/** The nursery and the street: toys, pets, a sleeping brother, the bag, and off in the car. */
import { loop, play, stop } from '../../library/sounding.ts';
import { game } from '../../state.ts';
import { level1 } from '../actors.ts';
import { type After, mergeStories } from '../after.ts';
import { type Errand, tapOf } from '../errands.ts';
import { hintId, resetHint, setHintPos, showHint } from '../hints.ts';
import { hop, hopping } from '../hop.ts';
import { ladder, looksAway } from '../idle.ts';
import type { Level } from '../rules.ts';

/** How high each leaps in the basket, which hops a little. */
const TIDY = { doll: 30, train: 20, ring: 42 } as const;
const TOYS = Object.keys(TIDY) as (keyof typeof TIDY)[];
const basket = { basketFront: 5, basketBack: 5, ...TIDY };

const toys: Errand<'level1'> = {
  asked: 'h_toys',
  take: 'toys',
  carries: 'Dtoys',
  onto: ['droptoys', 'ninu2.ninuhit'],
  put() {
    for (const toy of TOYS) level1.show(toy);
    hop(basket);
    loop('clapSound', 'clapSND');
    level1.send('ninu2', 'clap');
  },
};

const errands: readonly Errand<'level1'>[] = [
  {
    asked: 'h_askfloor',
    take: 'ninu1',
    carries: 'Dbaby',
    taken() {
      level1.send('Dbaby', 'byherself');
      level1.send('ninu1', 'blank');
    },
    onto: 'dropninu2',
    walks: true,
    becomes: 'ninu2',
    lands: 'ninu2',
    put() {
      level1.send('ninu2', 'lookdown');
      setHintPos(450, 218);
    },
    next: 'h_toys',
  },
  toys,
  {
    asked: 'h_bag',
    take: 'bag',
    carries: 'Dbag',
    onto: 'ninu2.ninuhit',
    put() {
      level1.send('ninu2', 'withbag');
      level1.send('granny1', 'careremy');
    },
  },
  {
    asked: 'h_askcar',
    take: 'outninu',
    carries: 'Dbaby',
    taken() {
      level1.send('Dbaby', 'withgranny');
      level1.hide('granny2');
      level1.send('granny2', 'blank');
    },
    onto: ['hitdoor', 'hitcar'],
    put() {
      play('carSound', 'carSND');
      play('carClose');
      level1.send('car', 'gohome');
    },
  },
];

/** The toys are tidied up: Pogo comes, and sings with her. */
const sings: After<'level1'> = {
  'ninu2 clap'() {
    level1.send('pogo1', 'comein');
    play('flySound', 'flySND');
    level1.send('ninu2', 'normal');
  },
  /** As soon as she has blinked, she watches him, if he is in the air. */
  'ninu2 normal looks'(pose) {
    const flights = [level1.state('pogo1'), level1.state('pogo2')];
    const flies = flights.includes('comein') || flights.includes('gocrib');
    const [ahead, watching] = [pose.find('eyes'), pose.find('watching')];
    if (ahead && watching) [ahead.visible, watching.visible] = [!flies, flies];
  },
  'pogo1 comein nears': () => level1.send('ninu2', 'handahed'),
  'pogo1 comein'() {
    loop('birdsing', 'birdSingSND');
    level1.send('ninu2', 'singsong');
    level1.send('pogo1', 'blank');
  },
};

/** Ninu remembers that Remy sleeps. She hushes Pogo, and in the end asks both pets to watch over Remy. */
const asksPets: After<'level1'> = {
  'ninu2 singsong'() {
    stop('birdSingSND');
    level1.send('ninu2', 'stopsing');
  },
  'ninu2 stopsing': () => level1.send('ninu2', 'askpogo'),
  'ninu2 askpogo': () => level1.send('bunny', 'comein'),
  'bunny comein'() {
    level1.send('ninu2', 'askbunny');
    level1.send('bunny', 'lookninu');
  },
  'ninu2 askbunny'() {
    level1.send('bunny', 'jump');
    level1.send('ninu2', 'lookbunny');
  },
  'bunny jump'() {
    level1.send('ninu2', 'think');
    level1.send('bunny', 'lookninu');
  },
  /** Who could watch over Remy? Both pets! */
  'ninu2 think'() {
    stop('jumpSND');
    level1.send('ninu2', 'talktoboth');
  },
  'ninu2 talktoboth'() {
    showHint('h_asktofly');
    setHintPos(170, 225, 'left');
    level1.send('ninu2', 'normalparrot');
  },
  'bunny gocrib': () => level1.send('bunny', 'cribnormal'),
  'pogo2 gocrib'() {
    play('LaughSound', 'laughSND');
    level1.send('ninu2', 'laugh');
    level1.send('pogo3', 'normal');
    level1.send('pogo2', 'blank');
  },
};

/** She calls her grandparents, gets her bag, and says goodbye. */
const saysGoodbye: After<'level1'> = {
  'ninu2 laugh'() {
    setHintPos(190, 225);
    level1.send('ninu2', 'callgranny');
  },
  'ninu2 callgranny'() {
    level1.send('granny1', 'comein');
    level1.send('grandpa1', 'comein');
    game.responseTime = 0;
    level1.send('ninu2', 'normal');
  },
  'granny1 comein'() {
    level1.send('ninu2', 'grannytalk');
    level1.send('granny1', 'normal');
  },
  'grandpa1 comein': () => level1.send('grandpa1', 'normal'),
  'ninu2 grannytalk'() {
    level1.send('granny1', 'sayok');
    level1.send('ninu2', 'lookgranny');
  },
  'granny1 sayok'() {
    showHint('h_bag');
    level1.send('ninu2', 'normal');
    level1.send('granny1', 'normal');
  },
  /** Granny comes along, and Grandpa is to look after Remy. */
  'granny1 careremy'() {
    level1.send('grandpa1', 'ok');
    level1.send('granny1', 'normal');
  },
  'grandpa1 ok'() {
    play('byeSound');
    level1.send('ninu2', 'bye');
    level1.send('grandpa1', 'normal');
  },
  'ninu2 bye'() {
    level1.playFrom('hintArrow', 'comein');
    level1.send('ninu2', 'withbag');
  },
  'hintArrow comein': () => loop('highlightSound', 'highlightSND'),
};

/** She drives off with her grandmother. */
const leaves: After<'level1'> = {
  'scene street'() {
    game.currentBaby = level1.find('outninu') ?? null;
    play('carArrive', 'carArriveSND');
    level1.send('car', 'callcar');
    game.responseTime = 0;
  },
  'car callcar'() {
    stop('carArriveSND');
    showHint('h_opendoor');
    setHintPos(168, 278);
  },
  /** On to the shop. */
  'car gohome'() {
    stop('carArriveSND', 'carSND');
    game.currentLevel = 2;
  },
};

export const nursery: Level<'level1'> = {
  begin() {
    level1.sendAway('ninu2', 'pogo1', 'pogo2', 'pogo3', 'bunny', 'granny1', 'grandpa1');
    level1.hide(...TOYS);
    game.currentBaby = level1.find('ninu1') ?? null;
    showHint('h_askfloor');
    setHintPos(290, 100);
  },

  errands,
  taps: [
    // They may be taken as soon as she thinks of them, before her bubble has grown.
    { on: 'toys', when: () => hintId() === 'h_toys', does: tapOf(toys).does },
    {
      on: 'ninu2',
      asked: 'h_asktofly',
      does() {
        resetHint();
        play('flySound');
        level1.send('pogo2', 'gocrib');
        level1.send('bunny', 'gocrib');
        level1.send('ninu2', 'normal');
      },
    },
    {
      on: 'hintArrow',
      // Once the goodbye has brought it in.
      when: () => level1.state('hintArrow') === 'comein',
      does() {
        stop('highlightSND');
        level1.hide('hintArrow');
        game.currentStep?.goTo('street');
      },
    },
    {
      on: 'hitdoor',
      asked: 'h_opendoor',
      does() {
        resetHint();
        play('carOpen');
        level1.send('outninu', 'normal');
        level1.send('car', 'dropninu');
        showHint('h_askcar');
      },
    },
  ],
  drops: [],

  // The family has much to say: meanwhile the child may rouse them, the cot and the toys.
  otherwise: hopping(
    'toys',
    'ninu1',
    'grandpa1',
    'granny1',
    'pogo1',
    'pogo2',
    'bunny',
    'ninu2',
    basket,
    'bag',
    { crib: 10, pogo3: 10 },
    'cupboard',
    'outninu',
    'granny2',
    'car',
  ),

  points: [
    { asked: 'h_askfloor', hand: 'ninu1' },
    { asked: 'h_opendoor', hand: 'cardoor' },
    { carries: 'Dbaby', asked: 'h_askfloor', hand: 'rug' },
    { carries: 'Dtoys', asked: 'h_toys', hand: 'basket' },
    { carries: 'Dbaby', asked: 'h_askcar', hand: 'cardoor' },
  ],

  waits: [
    ...ladder,
    looksAway('lookdown'),
    { from: 'normalparrot', to: 'tenseparrot', sound: 'tense', does: () => play('birdSob', 'birdSobSND') },
  ],
  after: mergeStories(sings, asksPets, saysGoodbye, leaves),
};
