/*
 * Follows the first level from the title until the shop waits for the child, and compares the log
 * with one long expected story. The other tests stop on the way to look at a single moment or to
 * disturb it with taps. The things to watch are named after the game is opened and before it is
 * played, since their coming and going is part of that story.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pointer } from '../src/game/stage.ts';
import { game, openGame, playUntil, said, tapOn, told, wait, watch } from './playground.ts';

const atTheShop = () => game.currentLevel === 2 && game.startHint;

/** What is told of besides who does what. */
const THINGS = ['toys', 'train', 'bag'];
/** What happens from the title to the shop, a line for each step of the story. */
const STORY = `
  Welcome, play ClickSound, loop ingame1MSC, Tutorial, play ClickSound, Level1, Dbaby withgranny, bag comes,
  ninu1 normal, toys comes
  wish h_askfloor
  Dbaby byherself
  ninu2 lookdown, wish h_toys
  play clickSound, toys goes, loop clapSound, ninu2 clap, train comes
  play flySound, ninu2 normal, pogo1 comein
  ninu2 handahed, loop birdsing, ninu2 singsong
  ninu2 stopsing, loop talkSound
  ninu2 askpogo, loop talkSound, play birdYesSound
  bunny comein, play jumpSound
  bunny lookninu, ninu2 askbunny, loop talkSound
  bunny jump, ninu2 lookbunny, play jumpSound, play jumpSound, play jumpSound
  bunny lookninu, ninu2 think
  ninu2 talktoboth, loop talkSound
  ninu2 normalparrot, wish h_asktofly
  play flySound, bunny gocrib, ninu2 normal, pogo2 gocrib, play jumpSound, bunny cribnormal
  play LaughSound, ninu2 laugh, pogo3 normal
  ninu2 callgranny, play callGranny, play callGranny
  grandpa1 comein, granny1 comein, ninu2 normal
  grandpa1 normal, granny1 normal, ninu2 grannytalk, loop talkSound
  granny1 sayok, ninu2 lookgranny, play grannyOk
  granny1 normal, ninu2 normal, wish h_bag
  play clickSound, bag goes, granny1 careremy, ninu2 withbag
  grandpa1 ok, granny1 normal, play grandpaOk
  play byeSound, grandpa1 normal, ninu2 bye
  hintArrow comein, ninu2 withbag, loop highlightSound
  play carArrive, car callcar, granny2 normal, outninu normal, train goes
  wish h_opendoor, play carOpen, car dropninu
  wish h_askcar, Dbaby withgranny, play carClose, play carSound, car gohome
  Level2, Dbaby withgranny, Dobject drag_book, play carArrive, car comein
`
  .trim()
  .split(/,?\s*\n\s*|, /);

test('a child who follows the wishes comes from the title to the shop', () => {
  openGame();
  watch(...THINGS);
  playUntil(atTheShop, 120);
  // STORY is one flat list by now, so its line breaks don't count, but a missing, additional or
  // misplaced entry fails.
  assert.deepEqual(told, STORY);
});

test('when Ninu has said bye, the arrow hums, and the story waits', () => {
  openGame();
  playUntil(() => said.includes('ninu2 bye'), 120);
  // Three and a half seconds in which nobody acts. The hum still has to be the last entry
  // afterwards.
  wait(84);
  assert.equal(said.at(-1), 'loop highlightSound');
});

test('the big hand of the mouse points only while it carries nothing', () => {
  openGame();
  playUntil(() => game.dragObject !== null, 60);
  // Moves the mouse first, so that the hand's visibility is read after the game has had a move to
  // react to.
  const seen = () => {
    pointer.move({ x: 400, y: 200 });
    return game.currentStep?.find('bighand')?.visible;
  };
  // Something is being carried at this point, so the pointing hand has to be hidden.
  assert.equal(seen(), false);
  playUntil(() => game.dragObject === null, 60);
  assert.equal(seen(), true);
});

test('while the family speaks, whoever is tapped hops, and the story goes on', () => {
  openGame();
  watch(...THINGS);
  playUntil(() => said.includes('ninu2 think'), 120);
  const bunny = game.currentStep?.find('bunny');
  tapOn('bunny');
  assert(bunny?.lift);
  wait(12);
  // Read from the clip found before the tap: within 12 ticks the hop is over.
  assert.equal(bunny.lift, 0);

  tapOn('doll');
  const basket = ['basketBack', 'doll', 'train', 'ring', 'basketFront'].map(name => game.currentStep?.find(name));
  // The basket and what lies in it consist of five clips, which have to hop together when one is
  // tapped.
  assert(basket.every(part => part?.lift));
  playUntil(atTheShop, 120);
  // The same story as without the taps: hopping may leave no entry and may not shift the order.
  assert.deepEqual(told, STORY);
});
