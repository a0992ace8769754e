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

/** By request, not by `fetch`: a phone app's page may be opened from its files. */
export function request<Type extends 'json' | 'arraybuffer'>(
  src: string,
  type: Type,
): Promise<Type extends 'json' ? unknown : ArrayBuffer> {
  return new Promise((done, fail) => {
    const http = new XMLHttpRequest();
    http.open('GET', src);
    http.responseType = type;
    http.onload = () =>
      http.response && http.status < 400 ? done(http.response) : fail(new Error(`${src}: ${http.status}`));
    http.onerror = () => fail(new Error(src));
    http.send();
  });
}

function image(src: string): Promise<HTMLImageElement> {
  return new Promise((done, fail) => {
    const picture = new Image();
    picture.onload = () => done(picture);
    picture.onerror = () => fail(new Error(src));
    picture.src = src;
  });
}

export async function loadFiles(
  files: readonly FileEntry[],
  progress: (fraction: number) => void,
  connections = 20,
): Promise<Loaded> {
  const loaded: Loaded = { images: {}, sounds: {} };
  const waiting = [...files];
  let ready = 0;
  const load = async ({ id, src }: FileEntry) => {
    if (src.endsWith('.mp3')) loaded.sounds[id] = await request(src, 'arraybuffer');
    else loaded.images[id] = await image(src);
  };
  const connection = async () => {
    for (let file = waiting.shift(); file; file = waiting.shift()) {
      const one = file;
      await load(one)
        .catch(() => load(one))
        .catch(() => console.warn(`Done without ${one.src}`));
      progress(++ready / files.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, connection));
  return loaded;
}
