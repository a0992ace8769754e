/** How Ninu waits in the kitchen, with all that she holds there. */
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { hintId } from '../../hints.ts';
import { holding, ladder, type Step } from '../../idle.ts';

/** The baking tray in her hands: what lies on it depends on the wish. */
function withTray(): readonly Step[] {
  const on =
    (...ids: string[]) =>
    () =>
      ids.includes(hintId() ?? '');
  const baked = () => hintId() === 'h_asktable1' && game.trayLabel === 'bake';
  const filled = (holder: 'inbaby2' | 'inbaby3', label: 'withmix' | 'finalfood') => () =>
    level3.send(`ninu2.${holder}.intray1`, label);
  const [normal, tense, sobbing] = ['Expnormalbakesheet', 'Exptensebakesheet', 'Expsobbingbakesheet'] as const;
  const [tenseAgain, sobbingAgain] = ['Exptensebakesheetff', 'Expsobbingbakesheetff'] as const;
  const frets = { from: normal, to: tense, asked: true, sound: 'tense' } as const;
  const sobs = { from: tense, to: sobbing, sound: 'sob' } as const;
  return [
    { ...frets, when: on('h_askovenwithbakesheet', 'h_openoven1'), does: filled('inbaby2', 'withmix') },
    { ...frets, when: () => baked() || on('h_bakesheet')() },
    { ...frets, to: tenseAgain, when: on('h_bakefoodsheet') },
    { ...frets, when: on('h_asktable1'), does: filled('inbaby2', 'finalfood') },
    { ...sobs, from: tenseAgain, to: sobbingAgain, when: on('h_bakefoodsheet') },
    { ...sobs, when: () => baked() || on('h_askovenwithbakesheet', 'h_bakesheet')() },
    { ...sobs, when: on('h_asktable1'), does: filled('inbaby3', 'finalfood') },
    { ...sobs, when: on('h_openoven1'), does: filled('inbaby3', 'withmix') },
    { from: sobbingAgain, to: tenseAgain, sound: 'tense', when: on('h_bakefoodsheet') },
    {
      from: sobbing,
      to: tense,
      sound: 'tense',
      when: on('h_asktable1', 'h_askovenwithbakesheet', 'h_bakesheet', 'h_openoven1'),
    },
  ];
}

export const waits: readonly Step[] = [...ladder, ...withTray(), ...holding('sheet'), ...holding('gloves')];
