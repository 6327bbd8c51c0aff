import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { Hono } from 'hono';

import { find } from './data/helpers';
import { filesOrigin } from './data/files';
import { db } from './data/tables';

const types: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  pdf: 'application/pdf',
};
const pictures = /\.(png|jpe?g|webp)$/;

/** A calm ground with a soft hill, as large as the record says, until the picture itself is drawn. */
function standIn(name: string) {
  const file = find(db.files, 'fileUrl', `${filesOrigin}/${name}`);
  const width = file?.fileWidth ?? 800;
  const height = file?.fileHeight ?? 600;
  const hue = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect width="100%" height="100%" fill="hsl(${hue} 55% 88%)"/>
<circle cx="${width * 0.72}" cy="${height * 0.3}" r="${Math.min(width, height) * 0.12}" fill="hsl(${hue} 70% 95%)"/>
<ellipse cx="${width * 0.4}" cy="${height}" rx="${width * 0.7}" ry="${height * 0.35}" fill="hsl(${hue} 45% 78%)"/></svg>`;
}

/** The whole file, or the bytes that the request asks for: players seek by them. */
function send(bytes: Uint8Array<ArrayBuffer>, type: string, range?: string) {
  const headers: Record<string, string> = {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': 'no-cache',
  };
  const asked = /^bytes=(\d*)-(\d*)$/.exec(range ?? '');
  if (!asked || (!asked[1] && !asked[2])) return new Response(bytes, { headers });
  const last = bytes.length - 1;
  const from = asked[1] ? Number(asked[1]) : Math.max(0, bytes.length - Number(asked[2]));
  const to = asked[1] && asked[2] ? Math.min(last, Number(asked[2])) : last;
  if (from > to) return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${bytes.length}` } });
  headers['Content-Range'] = `bytes ${from}-${to}/${bytes.length}`;
  return new Response(bytes.slice(from, to + 1), { status: 206, headers });
}

/** Uploads, then the files drawn into `backend/media`, then a plain picture. */
export const files = new Hono().get('/:name{[\\w-]+(\\.[\\w-]+)+}', async (c) => {
  const name = c.req.param('name');
  const range = c.req.header('Range');
  const type = types[name.split('.').pop()?.toLowerCase() ?? ''];
  const uploaded = db.uploads.get(name);
  const bytes = uploaded ?? (await readFile(path.join(__dirname, 'media', name)).catch(() => undefined));
  if (bytes) {
    const answer = send(new Uint8Array(bytes), type ?? 'application/octet-stream', range);
    // Anything that a browser might run as a page is only ever saved.
    if (!type) answer.headers.set('Content-Disposition', 'attachment');
    return answer;
  }
  if (!pictures.test(name) || name.startsWith('missing')) return c.notFound();
  return send(new TextEncoder().encode(standIn(name)), 'image/svg+xml', range);
});
