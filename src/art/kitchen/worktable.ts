/**
 * The worktable and the bowl before Ninu. Where her hands reach into the bowl, her clips bring table and
 * bowl of their own, exactly in place of these: `beside(table)`, `beside(bowl)`.
 */
import { at, holder } from '../../library/clips.ts';
import { seenFrom } from '../ninu/beside.ts';

holder('tble', at('_247', -657, -121, { scale: 1.406 }));

export const ninu = at('Mc_NIstanding6', 350.1, 291.5, { scale: 0.812 });
/** It is as wide as the stage, also when Ninu brings it. */
export const table = at('tble', 530.5, 424, { scale: [0.857, 0.866], pivot: [0.1, 0.1], stretches: true });
export const bowl = at('Mc_bowl', 349.2, 394.2, { scale: 0.812 });

/** Thin things on the wood. */
export const lies = { shadow: { colour: 'rgba(122,74,58,0.45)', x: 1, y: 3, blur: 3 } };

/** Where she stands in her states. */
export const stands = { x: -2.4, y: -55.2 };

/** A thing here, seen from her poses. */
export const beside = seenFrom(ninu, stands);
