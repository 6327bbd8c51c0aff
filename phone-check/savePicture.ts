// Saves what the fake phone displays as a PNG file.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { app } from '../backend/app';

const simpleName = (file: string) =>
  file
    .replace(/(@\dx)?\.\w+$/, '')
    .replace(/\W|_/g, '')
    .toLowerCase();
/** The application's own images. Android and iOS bundles name them differently, so the names are simplified. */
const images = new Map(
  readdirSync('src/assets', { recursive: true, encoding: 'utf8' })
    .sort() // the largest comes last
    .map((file) => [simpleName(file), path.join('src/assets', file)]),
);

async function load(address: string) {
  const file = images.get(simpleName(address.replace(/^.*src.assets./, '')));
  if (file) return readFileSync(file);
  if (!address.startsWith('http')) return undefined;
  const answer = await app.request(address);
  return answer.ok ? Buffer.from(await answer.arrayBuffer()) : undefined;
}

/** Saves an SVG drawing as PNG, after embedding the images that it links to. */
export async function savePicture(drawing: string, file: string) {
  const addresses = new Set([...drawing.matchAll(/ href="([^"]+)"/g)].map(([, address]) => address!));
  let complete = drawing;
  for (const address of addresses) {
    const data = await load(address.replaceAll('&#38;', '&'));
    const type = data?.[0] === 0xff ? 'jpeg' : 'png';
    const embedded = data ? `data:image/${type};base64,${data.toString('base64')}` : '';
    complete = complete.replaceAll(`href="${address}"`, `href="${embedded}"`);
  }
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, new Uint8Array(new Resvg(complete, { fitTo: { mode: 'zoom', value: 1 } }).render().asPng()));
}
