/** What only the controller knows of the run; clips never see it. */
export const flow = {
  /** A missed thing is flying back to its shelf: taps wait. */
  isTweenPlaying: false,
  /** The screen takes no press: one that leads on has been taken, or the panel still glides in under a joyful finger. */
  isDeaf: false,
};
