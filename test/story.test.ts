/*
 * Plays the labelled states of the clips in each level's cast and collects those after which a
 * mistake beginning with 'Nobody tells' is reported. The result has to match UNTOLD exactly, so
 * the list fails both when a new state leads nowhere and when a listed one has gained a successor.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { levels } from '../src/library/cast/index.ts';
import { Clip, create } from '../src/runtime/clip.ts';
import { onMistake } from '../src/runtime/mistakes.ts';
import { everybody, perform } from './perform.ts';

/** States after which their level doesn't tell what follows. */
const UNTOLD = {
  1: `
    outninu: laugh
    pogo1: gocrib
    pogo2: comein
    pogo3: comein, gocrib
    bunny: nobanana, noapple, eatcarrot
    granny1: talkninu, countertalk, goout
    granny2: sayok, careremy, talkninu, countertalk, comein, goout
    car: comein, goout
  `,
  2: `
    zoomninu: laugh, think, turnpages, searchrecipe, thinkrecipe, cooktalk, ok
    car: callcar, gohome
    granny1: sayok, careremy, talkninu, countertalk, comein, goout
    granny2: sayok, careremy, countertalk, comein
    granny3: sayok, careremy, talkninu, goout
    ninu2: zoomlaugh, clap, think, petfoodthink, sayno, wrong, forgottalk, fingerclap, focus, hurray, callname,
      nice, lookdown
    frontninu: zoomlaugh, clap, petfoodthink, sayno, wrong, forgottalk, fingerclap, focus, hurray, callname, nice,
      turnpages, searchrecipe, thinkrecipe, cooktalk, lookdown, ok
    ninu1: laugh, zoomlaugh, clap, think, petfoodthink, sayno, wrong, forgottalk, fingerclap, focus, hurray,
      callname, nice, turnpages, searchrecipe, thinkrecipe, cooktalk, lookdown, ok
    car11: comein, goout
    granny5: sayok, careremy, talkninu, countertalk, comein, goout
  `,
  3: `
    ninu1: think, no, Wrong, Focus, drop fuirt, cut wtrmelon, cut rock melon, cut kiwifruit, apple, laugh star,
      fruit stick
  `,
  4: `
    ninu1: clap, no, Wrong, Focus, d1, nice, down look
  `,
  5: `
    bunny: gocrib, jump
    ninu2: no, hurry, d1, comein
    mom1: sayhi, askninu, eat, tasty, comein
    ninu1: laugh, think, no, hurry, d1, eatmini, yummy, sayhi, callpets, cooktalk, thanks, eatkabab, lookatboth
  `,
};

test('each level tells what follows after a state, except after those listed here', () => {
  for (const level of [1, 2, 3, 4, 5] as const) {
    const untold: string[] = [];
    for (const [who, symbol] of Object.entries(everybody(levels[`level${level}`]))) {
      const actor = create(symbol);
      // Cast members that aren't clips have no labels to play.
      if (!(actor instanceof Clip)) continue;
      const states = [...(actor.definition.labels?.keys() ?? [])].filter(state => {
        let ends = true;
        // Set before each performance, so that the report reaches the variable of the state being
        // played.
        onMistake(miss => {
          // Once false it stays false, however many other mistakes follow.
          ends &&= !miss.startsWith('Nobody tells');
        });
        perform(`${who} ${state}`, { level, ticks: 200 });
        return !ends;
      });
      // Who has nothing untold gets no line, just as in the table.
      if (states.length) untold.push(`${who}: ${states.join(', ')}`);
    }
    const expected = UNTOLD[level].trim().replace(/\s+/g, ' ');
    // Splits before a word with a colon, so 'cut rock melon' stays whole, while 'outninu: laugh
    // pogo1: gocrib' gives two entries. Sorting makes the order of the actors irrelevant, but the
    // states of one actor have to be listed in the order of their labels.
    assert.deepEqual(untold.sort(), expected.split(/ (?=\w+:)/).sort());
  }
});
