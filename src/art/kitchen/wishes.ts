/** What Ninu wishes for in the kitchen. */
import { at, holder, middle } from '../../library/clips.ts';
import { bubble, wishes } from '../guides/wish.ts';

/** The whole bowl, small. */
holder(
  'Symbol31',
  at('bfff', 0, 4.9, { scale: 0.602 }),
  middle('Bitmap', 0, -6.5, { scale: [0.204, 0.171] }),
  middle('_257', -0.2, -12.1, { scale: [0.464, 0.472] }),
);
holder('Symbol10', at('glovescopy3ghgh'));
holder('Symbol32', middle('_316pngcopy', 0, 0, { scale: 0.22 }));
// Scales multiply through a holder: frame 12 below places this one at 0.95, so the picture ends up
// at 0.78 × 0.95 = 0.741 of its size.
holder('Symbol33', middle('_317pngcopy', 0, 0, { scale: 0.78 }));

// The second name is the one that `wishes` gets below, so a rename has to touch both calls.
bubble('hintbubblennu2', 'Mc_hintbubblennu2');

/**
 * Placed once for frames 23 and 24. `oven` (8 and 9), `bites` (26 and 28) and `turned` (30 to 34)
 * are shared the same way, so a shift here shows under several labels.
 */
const gloves = at('Symbol10', 455.7, -167.2);
const bites = at('Bitmap26', 410, -183, { scale: 0.388 });
const hotSheet = at('Bitmap25', 410, -186, { scale: 0.51 });
const oven = middle('Bitmap20', 457, -166, { scale: 0.47 });
const front = at('NI_Normalbagcopy', 457, -156, { scale: 0.225, show: 0 });
const turned = at('Babystnd34normal', 459, -156, { scale: 0.225, show: 0 });

// Each entry is keyed by its frame and gives the label first, then what lies there; `blank` has
// nothing. Keys end at 34, one below the 35, and 18 and 27 have no entry, so closing up the
// numbers would shift every later wish. Things set with `middle` sit near 457, -166, but bare
// pictures set with `at` near 410, -183: changing one call for the other needs new coordinates.
wishes('Mc_hintbubblennu2', 35, {
  0: ['blank'],
  1: ['h_sheet', at('Bitmap15', 413, -183)],
  2: ['h_bread', at('breadbox', 454.9, -167.9, { scale: 1.44 })],
  3: ['h_brush', at('brush', 458.6, -166.9, { scale: 0.85, turn: -30 })],
  4: ['h_brush1', middle('Bitmap16', 458.5, -165.5, { scale: 0.37 })],
  5: ['h_butter', at('butter', 457, -166, { scale: 2.4 })],
  6: ['h_slicesheet', at('Bitmap18', 411, -183, { scale: 0.377 })],
  7: ['h_bakesheet', hotSheet],
  8: ['h_openoven', oven],
  9: ['h_openoven1', oven],
  10: ['h_openbakeoven', middle('Bitmap21', 457, -166, { scale: 0.4 })],
  11: ['h_openbakeoven1', middle('dfggtg', 457, -166, { scale: 0.174 })],
  12: ['h_corn', at('Symbol33', 456.1, -166.6, { scale: 0.95 })],
  13: ['h_cheese', at('gratedcheddarcopy3', 456.5, -165, { scale: 1.5 })],
  14: ['h_onion', at('Onionpaket', 455.6, -163.9, { scale: 1.488 })],
  15: ['h_ham', at('slicehamcopy', 456.5, -166, { scale: 1.3 })],
  16: ['h_egg', middle('Bitmap23', 455.5, -167, { scale: 0.6 })],
  17: ['h_whisk', middle('Bitmap24', 455.5, -166, { scale: 0.72 })],
  19: ['h_spoon', at('spooncopy2', 457, -168, { scale: 0.75, turn: 160, show: 0 })],
  20: ['h_bowl', at('bfff', 456.3, -160.8, { scale: 0.602 }), middle('_257', 456.1, -177.8, { scale: [0.464, 0.472] })],
  21: ['h_placebowl', at('Symbol31', 455.1, -166.2)],
  22: ['h_dipbowl', at('Symbol31', 455.1, -166.2)],
  23: ['h_gloves', gloves],
  24: ['h_removegloves', gloves],
  25: ['h_foodsheet', at('Symbol32', 458.1, -167.2)],
  26: ['h_mini', bites],
  28: ['h_bakefoodsheet', bites],
  29: ['h_clickninu', front],
  30: ['h_askoven', turned],
  31: ['h_askoven1', turned],
  32: ['h_askovenwithbakesheet', turned],
  33: ['h_asktable', turned],
  34: ['h_asktable1', turned],
});
