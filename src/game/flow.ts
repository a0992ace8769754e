/** What only the controller knows of the run; clips never see it. */
export const flow = {
  /** The level has ended and its panel is coming or up. */
  endGame: false,
  levelupDone: false,
  /** A missed thing is flying back to its shelf: taps wait. */
  isTweenPlaying: false,
  /** A press that leads to another screen has been taken: the old screen takes no more. */
  leaving: false,
};
