/*
 * Checks that size takes an SVG's size from plain width and height numbers, and accepts no units,
 * percentages, viewBox or stroke-width in their place.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { size } from '../tools/svg.ts';

test('a picture tells its size in plain numbers, or is refused', () => {
  assert.deepEqual(size('<svg viewBox="0 0 9 9" width="60" height="40.5"><path stroke-width="2"/></svg>'), [60, 40.5]);
  for (const told of ['', 'width="60"', 'width="60mm" height="40mm"', 'width="100%" height="100%"'])
    assert.throws(() => size(`<svg viewBox="0 0 60 40" ${told}><path/></svg>`), /needs width and height/, told);
});
