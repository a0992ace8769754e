/** For a page: plays the game's sound in it, and tells how loud it came out. */
import { WebSound } from '../src/runtime/web-sound.ts';

let context: AudioContext;
let ear: AnalyserNode;
Object.defineProperty(BaseAudioContext.prototype, 'destination', {
  get(this: AudioContext) {
    context = this;
    ear = this.createAnalyser();
    ear.fftSize = 4096;
    return ear;
  },
});

/** A tune takes as long to decode as on old tablets. */
const decode = BaseAudioContext.prototype.decodeAudioData;
BaseAudioContext.prototype.decodeAudioData = async function (file, done) {
  const buffer = await decode.call(this, file);
  if (buffer.duration > 10) await wait(500);
  done?.(buffer);
  return buffer;
};

const wait = (ms: number) => new Promise(then => setTimeout(then, ms));

/** The softest and the loudest moment of the next `ms` milliseconds. */
async function listen(ms: number): Promise<{ softest: number; loudest: number }> {
  const heard: number[] = [];
  const wave = new Float32Array(ear.fftSize);
  for (const end = performance.now() + ms; performance.now() < end; await wait(10)) {
    ear.getFloatTimeDomainData(wave);
    heard.push(Math.max(...wave.map(Math.abs)));
  }
  return { softest: Math.min(...heard), loudest: Math.max(...heard) };
}

/** How loud it still is once it should have ended: a busy machine may take a minute. */
async function waitForSilence(): Promise<number> {
  const end = performance.now() + 60_000;
  let { loudest } = await listen(700);
  while (loudest > 0.001 && performance.now() < end) ({ loudest } = await listen(700));
  return loudest;
}

/** The browser holds the sound back, until it is unlocked. */
async function tapAsleep(sound: WebSound, late: number): Promise<number> {
  await context.suspend();
  sound.play('ClickSound', false);
  await wait(late);
  sound.unlock();
  return (await listen(800)).loudest;
}

async function hear(...names: string[]) {
  const files = names.map(async name => [name, await (await fetch(`/sounds/${name}.mp3`)).arrayBuffer()] as const);
  const sound = new WebSound(Object.fromEntries(await Promise.all(files)), () => undefined);
  const [, first = '', second = ''] = names;
  const tap = await tapAsleep(sound, 100);
  const lateTap = await tapAsleep(sound, 1500);

  const old = sound.play(first, true);
  while ((await listen(100)).softest < 0.001);
  old.stop();
  const next = sound.play(second, true);
  const between = (await listen(1500)).softest;
  next.volume = 0;
  const under = await waitForSilence();
  next.volume = 1;
  next.stop();
  return { tap, lateTap, between, under, after: await waitForSilence() };
}

Object.assign(window, { hear });
export type Hear = typeof hear;
