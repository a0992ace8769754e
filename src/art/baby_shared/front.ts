/** Ninu from the front: her parts at rest, topmost first, and what of her turns as one piece. */
import { at } from '../../library/clips.ts';
import { rig } from '../../library/pose.ts';

export const front = rig(
  {
    handL: at('NIpam_1', -60.1, 118.1, { skew: [-14.1, 165.9], pivot: [6.2, -14.3], show: 0 }),
    handR: at('NIpam_1', 59.1, 116.1, { pivot: [6.3, -14.2], show: 0 }),
    forearmL: at('NIhand1copy2', -63.9, 71.6, { pivot: [-0.1, -26.7] }),
    forearmR: at('NIhand1copy2', 61.7, 71.6, { mirror: true, pivot: [-0.1, -26.7] }),
    eyes: at('NIeye', 4.3, -56.9, { scale: 1.387 }),
    mouth: at('NIlips_1', -1.9, -4.3, { scale: 0.966, show: 1 }),
    face: at('NIfacecopy_1', 0, -81.5, { scale: 0.966 }),
    dress: at('NIdresscopy_1', -4.1, 41.4, { scale: [1.172, 1.051] }),
    armL: at('NIarm1copy_1', -37.6, 36.5, { scale: [0.998, 0.997], skew: [21.6, -161.7], pivot: [-7.9, -25.9] }),
    armR: at('NIarm1copy_1', 35.8, 36.5, { scale: [0.998, 0.997], skew: [-21.6, -18.3], pivot: [-7.9, -25.9] }),
    legs: at('Ninl_legscopy', 0, 201.9),
  },
  {
    /** About the chin. */
    head: { about: [0, 25.4], parts: ['eyes', 'mouth', 'face'] },
    /** Forearm and hand about the elbow, left and right as you see them. */
    left: { about: [-63.9, 71.6], parts: ['handL', 'forearmL'] },
    right: { about: [61.7, 71.6], parts: ['handR', 'forearmR'] },
    /** The whole arm about the shoulder. */
    wholeLeft: { about: [-37.6, 36.5], parts: ['handL', 'forearmL', 'armL'] },
    wholeRight: { about: [35.8, 36.5], parts: ['handR', 'forearmR', 'armR'] },
    /** All that rises when she breathes. */
    body: {
      about: [0, 120],
      parts: ['handL', 'handR', 'forearmL', 'forearmR', 'eyes', 'mouth', 'face', 'dress', 'armL', 'armR'],
    },
  },
);
