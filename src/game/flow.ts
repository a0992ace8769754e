/** State that only the controller knows; clips never see it. */
export const flow = {
  /** A thing flies by itself, to its place or back to its shelf: taps are ignored. */
  isTweenPlaying: false,
  /** Buttons ignore presses: one already leads on, or the panel glides in while the child taps for joy. */
  isDeaf: false,
};
