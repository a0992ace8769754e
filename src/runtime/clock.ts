/** The page's frames, cut into even ticks. The story has no other time, so a test can run it faster. */
interface Handlers {
  /** Every frame of the page: what runs in milliseconds. Tells whether anything is seen to move. */
  everyFrame(milliseconds: number): boolean;
  /** A tick of the story. */
  tick(): void;
  /** Something has changed. */
  draw(): void;
}

export function startClock(fps: number, handlers: Handlers): void {
  const tickLength = 1000 / fps;
  let due: number | undefined;
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    let changed = handlers.everyFrame(now);
    due ??= now;
    // After a long gap the story goes on where it was: it never races to catch up.
    if (now - due > 2 * tickLength) due = now - tickLength;
    // A frame may come a little early: it counts for the tick that it is nearest to.
    while (now - due >= -2) {
      handlers.tick();
      due += tickLength;
      changed = true;
    }
    if (changed) handlers.draw();
  };
  requestAnimationFrame(frame);
}
