/** The title, the panel and the closing scene: who plays on them. */
import type { Cast } from './kinds.ts';

export const screens = {
  Welcome: { inside: { animbaby: 'Mc_NIstanding6copy' } },
  Mc_NIstanding6copy: { labels: 'page move, laugh' },
  MC_Lock_Next: { labels: 'lock, unlock' },
  YouWin: { inside: { BtnPlayAgain: 'Symbol16', animbaby: 'Mc_NIuwin', animmom: 'Mc_momuwin' } },
  Mc_NIuwin: { labels: 'laugh bag, thanks, laugh' },
  Mc_momuwin: { labels: 'eat, tasty, lookninu, laugh' },
} as const satisfies Cast;
