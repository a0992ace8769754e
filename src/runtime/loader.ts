/** Loads files, some at a time. One that fails is tried once more and then done without. */
export interface FileEntry {
  id: string;
  src: string;
}

export interface Loaded {
  images: Record<string, HTMLImageElement>;
  /** As they came, not yet decoded. */
  sounds: Record<string, ArrayBuffer>;
}

/** When nothing at all has arrived for so long, in milliseconds, what is waited for will not come. */
const STANDSTILL = 8_000;
/** When more files than this are missing, the network has gone: nobody plays without pictures. */
const FEW = 5;

/** How to give up each file that is on its way. */
const waiting = new Set<() => void>();
let standstill: ReturnType<typeof setTimeout> | undefined;

function arrives(): void {
  clearTimeout(standstill);
  standstill = setTimeout(() => {
    for (const giveUp of waiting) giveUp();
  }, STANDSTILL);
}

function answer<T>(file: Promise<T>, giveUp: () => void): Promise<T> {
  waiting.add(giveUp);
  arrives();
  return file.finally(() => {
    waiting.delete(giveUp);
    arrives();
  });
}

/** By request, not by `fetch`: a phone app's page may be opened from its files. */
export function request<Type extends 'json' | 'arraybuffer'>(
  src: string,
  type: Type,
): Promise<Type extends 'json' ? unknown : ArrayBuffer> {
  const http = new XMLHttpRequest();
  const file = new Promise<ArrayBuffer>((done, fail) => {
    http.open('GET', src);
    http.responseType = type;
    http.onprogress = arrives;
    http.onload = () =>
      http.response && http.status < 400 ? done(http.response) : fail(new Error(`${src}: ${http.status}`));
    http.onerror = http.onabort = () => fail(new Error(src));
    http.send();
  });
  return answer(file, () => http.abort());
}

function image(src: string): Promise<HTMLImageElement> {
  const picture = new Image();
  const file = new Promise<HTMLImageElement>((done, fail) => {
    picture.onload = () => done(picture);
    picture.onerror = () => fail(new Error(src));
    picture.src = src;
  });
  return answer(file, () => {
    picture.src = '';
  });
}

export async function loadFiles(
  files: readonly FileEntry[],
  progress: (fraction: number) => void,
  connections = 20,
): Promise<Loaded> {
  const loaded: Loaded = { images: {}, sounds: {} };
  const left = [...files];
  let [ready, missing] = [0, 0];
  const load = async ({ id, src }: FileEntry) => {
    if (/\.mp3\b/.test(src)) loaded.sounds[id] = await request(src, 'arraybuffer');
    else loaded.images[id] = await image(src);
  };
  const connection = async () => {
    for (let file = left.shift(); file; file = left.shift()) {
      const one = file;
      await load(one)
        .catch(() => load(one))
        .catch(() => {
          console.warn(`Done without ${one.src}`);
          missing++;
        });
      progress(++ready / files.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, connection));
  if (missing > FEW) throw new Error('The network has gone');
  return loaded;
}
