import { Hono } from 'hono';

import { db } from './data/tables';
import { drawnFile } from './media/studio';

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

/** Uploads, then what is drawn for the seed. */
export const files = new Hono().get('/:name{[\\w-]+(\\.[\\w-]+)+}', async (c) => {
  const name = c.req.param('name');
  const type = types[name.split('.').pop()?.toLowerCase() ?? ''];
  const uploaded = db.uploads.get(name);
  const bytes = uploaded ? new Uint8Array(uploaded) : await drawnFile(name);
  if (!bytes) return c.notFound();
  const answer = send(bytes, type ?? 'application/octet-stream', c.req.header('Range'));
  // Drawings stay the same while the server runs: a list that is scrolled back asks for nothing.
  if (!uploaded) answer.headers.set('Cache-Control', 'max-age=3600');
  // Anything that a browser might run as a page is only ever saved.
  if (!type) answer.headers.set('Content-Disposition', 'attachment');
  return answer;
});

/** Pictures of the channel's player, where the product's file server has them. */
export const playerPictures = new Hono()
  .get('/bg_video_thumb.png', (c) => c.redirect('/files/video-poster.png'))
  .get('/bg_music_thumb.png', (c) => c.redirect('/files/music-poster.png'));
