import { availableParallelism } from 'node:os';
import path from 'node:path';
import { Worker } from 'node:worker_threads';

import { fileNamesIn, filesOrigin } from '../data/files';
import { find } from '../data/helpers';
import { db } from '../data/tables';

// The pictures, videos and documents of the seed are drawn in worker threads when they are first requested, then
// cached. `catalogue.mjs` decides what a file shows, by its name and the record that the name refers to.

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
/** Only files that the seed mentions are drawn, and a few that the application itself requests. */
function isKnown(name: string) {
  names ??= new Set(['tutorial.mp4', 'logo.png', 'video-poster.png', 'music-poster.png', ...fileNamesIn(db)]);
  return names.has(name) && !name.startsWith('missing');
}

type Result = { name: string; bytes?: Uint8Array; error?: string };
type DrawingThread = { worker: Worker; waiting: Map<string, (answer: Result) => void> };
const threads: DrawingThread[] = [];
const maxThreads = Math.max(1, Math.min(4, availableParallelism() - 1));

function startThread(): DrawingThread {
  const worker = new Worker(path.join(__dirname, 'worker.mjs'), { execArgv: [] });
  const thread: DrawingThread = { worker, waiting: new Map() };
  const done = (answer: Result) => {
    thread.waiting.get(answer.name)?.(answer);
    thread.waiting.delete(answer.name);
    if (!thread.waiting.size) worker.unref();
  };
  worker.on('message', done);
  worker.on('error', (error) => {
    threads.splice(threads.indexOf(thread), 1);
    for (const name of thread.waiting.keys()) done({ name, error: String(error) });
  });
  threads.push(thread);
  return thread;
}

function draw(name: string) {
  const [, kind = '', no] = /^([a-z-]+?)-(\d+)/.exec(name) ?? [];
  const url = `${filesOrigin}/${name}`;
  const file = find(db.files, 'fileUrl', url);
  const size = file?.fileWidth && file.fileHeight ? [file.fileWidth, file.fileHeight] : undefined;
  const still = !file && !!find(db.files, 'thumbUrl', url);

  let thread = threads.toSorted((a, b) => a.waiting.size - b.waiting.size)[0];
  if (!thread || (thread.waiting.size && threads.length < maxThreads)) thread = startThread();
  return new Promise<Uint8Array<ArrayBuffer> | undefined>((resolve, reject) => {
    thread.waiting.set(name, ({ bytes, error }) =>
      error ? reject(new Error(`${name}: ${error}`)) : resolve(bytes && new Uint8Array(bytes)),
    );
    thread.worker.ref();
    thread.worker.postMessage({ name, record: recordOf[kind]?.(Number(no)), size, still });
  });
}

const cache = new Map<string, ReturnType<typeof draw>>();

/** The contents of a file, or nothing if the seed has no such file. */
export function drawnFile(name: string) {
  if (!isKnown(name)) return undefined;
  const known = cache.get(name);
  if (known) return known;
  const file = draw(name);
  cache.set(name, file);
  file.catch(() => cache.delete(name));
  return file;
}
