/** What only the controller knows of the run; clips never see it. */
export const flow = {
  /** A missed thing is flying back to its shelf: taps wait. */
  isTweenPlaying: false,
  /** A press that leads to another screen has been taken: the old screen takes no more. */
  leaving: false,
};
