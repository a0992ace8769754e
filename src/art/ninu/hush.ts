/** Each of Ninu's moods ends the sounds of the others. */
import { stop } from '../../library/sounding.ts';
import type { HandleName } from '../../state.ts';

const SOUNDS = ['watchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'laughSND'] as const;

/** Ends the sounds of all moods, or of all others. */
const hush = (keep?: HandleName) => () => stop(...SOUNDS.filter(sound => sound !== keep));

/** What happens when she enters a mood. */
export const hushesOthers = {
  normal: hush(),
  laugh: hush('laughSND'),
  watch: hush('watchSND'),
  tense: hush('tensedSND'),
  sobbing: hush('sobbingSND'),
  clap: hush('clapSND'),
};

const KINDS = [
  [/laugh|happy/, hushesOthers.laugh],
  [/clap/, hushesOthers.clap],
  [/watch/, hushesOthers.watch],
  [/tense/, hushesOthers.tense],
  [/sob/, hushesOthers.sobbing],
] as const;

/** For states that tell their mood by name, `Exptensesheet` or `sobbing`; all others but `blank` are calm. */
export const hushing = (states: object) =>
  Object.fromEntries(
    Object.keys(states)
      .filter(state => state !== 'blank')
      .map(state => [state, KINDS.find(([name]) => name.test(state))?.[1] ?? hushesOthers.normal]),
  );
