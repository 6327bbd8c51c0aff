import { availableParallelism } from 'node:os';
import path from 'node:path';
import { Worker } from 'node:worker_threads';

import { fileNamesIn, filesOrigin } from '../data/files';
import { find } from '../data/helpers';
import { db } from '../data/tables';

// Pictures, videos and documents of the seed are drawn when somebody first asks for them, in threads of their own, and
// kept. What a file shows follows from its name and the record that the name speaks of: see `catalogue.mjs`.

const recordOf: Record<string, (no: number) => object | undefined> = {
  place: (no) => find(db.places, 'bcncNo', no),
  teacher: (no) => find(db.teachers, 'instrctrNo', no),
  class: (no) => find(db.classes, 'classNo', no),
  product: (no) => find(db.products, 'prductId', no),
  'product-review': (no) => find(db.productReviews, 'reviewNo', no),
  event: (no) => find(db.events, 'eventNo', no),
  tube: (no) => find(db.videos, 'tubeNo', no),
};

let names: Set<string> | undefined;
/** Only files that the seed mentions are drawn, and a few that the application itself knows. */
function isKnown(name: string) {
  names ??= new Set(['tutorial.mp4', 'logo.png', 'video-poster.png', 'music-poster.png', ...fileNamesIn(db)]);
  return names.has(name) && !name.startsWith('missing');
}

type Answer = { name: string; bytes?: Uint8Array; error?: string };
type Artist = { worker: Worker; waiting: Map<string, (answer: Answer) => void> };
const artists: Artist[] = [];
const most = Math.max(1, Math.min(4, availableParallelism() - 1));

function newArtist(): Artist {
  const worker = new Worker(path.join(__dirname, 'worker.mjs'), { execArgv: [] });
  const artist: Artist = { worker, waiting: new Map() };
  const done = (answer: Answer) => {
    artist.waiting.get(answer.name)?.(answer);
    artist.waiting.delete(answer.name);
    if (!artist.waiting.size) worker.unref();
  };
  worker.on('message', done);
  worker.on('error', (error) => {
    artists.splice(artists.indexOf(artist), 1);
    for (const name of artist.waiting.keys()) done({ name, error: String(error) });
  });
  artists.push(artist);
  return artist;
}

function draw(name: string) {
  const [, kind = '', no] = /^([a-z-]+?)-(\d+)/.exec(name) ?? [];
  const url = `${filesOrigin}/${name}`;
  const file = find(db.files, 'fileUrl', url);
  const size = file?.fileWidth && file.fileHeight ? [file.fileWidth, file.fileHeight] : undefined;
  const still = !file && !!find(db.files, 'thumbUrl', url);

  let artist = artists.toSorted((a, b) => a.waiting.size - b.waiting.size)[0];
  if (!artist || (artist.waiting.size && artists.length < most)) artist = newArtist();
  return new Promise<Uint8Array<ArrayBuffer> | undefined>((resolve, reject) => {
    artist.waiting.set(name, ({ bytes, error }) =>
      error ? reject(new Error(`${name}: ${error}`)) : resolve(bytes && new Uint8Array(bytes)),
    );
    artist.worker.ref();
    artist.worker.postMessage({ name, record: recordOf[kind]?.(Number(no)), size, still });
  });
}

const kept = new Map<string, ReturnType<typeof draw>>();

/** The contents of a file of the seed, or nothing if there is no such file. */
export function drawnFile(name: string) {
  if (!isKnown(name)) return undefined;
  const known = kept.get(name);
  if (known) return known;
  const file = draw(name);
  kept.set(name, file);
  file.catch(() => kept.delete(name));
  return file;
}
