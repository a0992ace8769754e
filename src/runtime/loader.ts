/**
 * Loads files, some at a time. Those that fail are asked for again after the others: some hosts refuse too many requests
 * a second. The game starts without a few files that the host keeps refusing, but waits for those that a gap in the
 * network delays.
 */
export interface FileEntry {
  id: string;
  src: string;
}

export interface Loaded {
  images: Record<string, HTMLImageElement>;
  /** As they came, not yet decoded. */
  sounds: Record<string, ArrayBuffer>;
}

/**
 * Milliseconds without any news after which all downloads are given up. A picture reports only its end, which may come
 * late on a slow line.
 */
const STANDSTILL = 20_000;
/** Milliseconds until the host is asked again. */
const REST = 2_000;
const CONNECTIONS = 20;
/** With more pictures missing than this the game does not start. Without sounds it can be played. */
const FEW = 5;
/** Tries in vain, one after another, until loading fails: a phone that changes networks is offline for some seconds. */
const TRIES = 5;

/** How to give up each file that is on its way. */
const waiting = new Set<() => void>();
let standstill: ReturnType<typeof setTimeout> | undefined;

function restartTimeout(): void {
  clearTimeout(standstill);
  standstill = setTimeout(() => {
    for (const giveUp of waiting) giveUp();
  }, STANDSTILL);
}

async function waitFor<T>(file: Promise<T>, giveUp: () => void): Promise<T> {
  waiting.add(giveUp);
  restartTimeout();
  try {
    return await file;
  } finally {
    waiting.delete(giveUp);
    restartTimeout();
  }
}

/** Any answer, a refusal too. Not by `fetch`: a phone app's page may be opened from its files. */
function ask(src: string, type: 'json' | 'arraybuffer'): Promise<XMLHttpRequest> {
  const http = new XMLHttpRequest();
  const answer = new Promise<XMLHttpRequest>((done, fail) => {
    http.open('GET', src);
    http.responseType = type;
    http.onprogress = restartTimeout;
    http.onload = () => done(http);
    http.onerror = http.onabort = () => fail(new Error(src));
    http.send();
  });
  return waitFor(answer, () => http.abort());
}

export async function request<Type extends 'json' | 'arraybuffer'>(
  src: string,
  type: Type,
): Promise<Type extends 'json' ? unknown : ArrayBuffer> {
  const { response, status } = await ask(src, type);
  if (!response || status >= 400) throw new Error(`${src}: ${status}`);
  return response;
}

/** Asked at an address that no cache knows. */
const isHostThere = () =>
  ask(`manifest.json?${Date.now()}`, 'json').then(
    () => true,
    () => false,
  );

function image(src: string): Promise<HTMLImageElement> {
  const picture = new Image();
  const file = new Promise<HTMLImageElement>((done, fail) => {
    picture.onload = () => done(picture);
    picture.onerror = () => fail(new Error(src));
    picture.src = src;
  });
  return waitFor(file, () => {
    picture.src = '';
  });
}

const isSound = ({ src }: FileEntry) => /\.mp3\b/.test(src);

export async function loadFiles(files: readonly FileEntry[], progress: (fraction: number) => void): Promise<Loaded> {
  const loaded: Loaded = { images: {}, sounds: {} };
  const missing = new Set(files);
  const load = async (file: FileEntry) => {
    if (isSound(file)) loaded.sounds[file.id] = await request(file.src, 'arraybuffer');
    else loaded.images[file.id] = await image(file.src);
    missing.delete(file);
    progress(1 - missing.size / files.length);
  };
  const isEnough = () => [...missing].filter(file => !isSound(file)).length <= FEW;
  let missingBefore = 0;
  let triesInVain = 0;
  while (missing.size) {
    if (triesInVain >= TRIES) throw new Error(`${missing.size} files do not come`);
    if (missingBefore) await new Promise(rested => setTimeout(rested, REST));
    const hostAnswer = missingBefore > 0 && isHostThere();
    missingBefore = missing.size;
    const left = [...missing];
    const connection = async () => {
      for (let file = left.shift(); file; file = left.shift()) await load(file).catch(() => undefined);
    };
    const round = Promise.all(Array.from({ length: CONNECTIONS }, connection));
    // Once all has come, nobody needs the host's answer.
    const answers = round.then(() => missing.size > 0 && hostAnswer);
    let gaveUp = false;
    const wasThere = await waitFor(answers, () => {
      left.length = 0;
      gaveUp = true;
    });
    // After a standstill there is no other try, unless this one has brought something.
    if (missing.size < missingBefore) triesInVain = 0;
    else triesInVain = gaveUp ? TRIES : triesInVain + 1;
    // Files are given up only if the host answers before and after the try: else the network may have had a gap.
    if (triesInVain && isEnough() && wasThere && (await isHostThere())) break;
  }
  for (const { src } of missing) console.warn(`Done without ${src}`);
  progress(1);
  return loaded;
}
