import { Hono } from 'hono';

import { db } from './data/tables';
import { drawnFile } from './media/drawnFile';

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

/** Responds with the whole file, or with the requested range of bytes: players need it to seek. */
function send(bytes: Uint8Array<ArrayBuffer>, type: string, range?: string) {
  const headers: Record<string, string> = {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': 'no-cache',
  };
  const wanted = /^bytes=(\d*)-(\d*)$/.exec(range ?? '');
  if (!wanted || (!wanted[1] && !wanted[2])) return new Response(bytes, { headers });
  const last = bytes.length - 1;
  const from = wanted[1] ? Number(wanted[1]) : Math.max(0, bytes.length - Number(wanted[2]));
  const to = wanted[1] && wanted[2] ? Math.min(last, Number(wanted[2])) : last;
  if (from > to) return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${bytes.length}` } });
  headers['Content-Range'] = `bytes ${from}-${to}/${bytes.length}`;
  return new Response(bytes.slice(from, to + 1), { status: 206, headers });
}

/** Uploaded files, and those that are drawn for the seed. */
export const files = new Hono().get('/:name{[\\w-]+(\\.[\\w-]+)+}', async (c) => {
  const name = c.req.param('name');
  const type = types[name.split('.').pop()?.toLowerCase() ?? ''];
  const uploaded = db.uploads.get(name);
  const bytes = uploaded ? new Uint8Array(uploaded) : await drawnFile(name);
  if (!bytes) return c.notFound();
  const answer = send(bytes, type ?? 'application/octet-stream', c.req.header('Range'));
  // Drawings don't change while the server runs. Cached, they need no new request when a list is scrolled back.
  if (!uploaded) answer.headers.set('Cache-Control', 'max-age=3600');
  // A file of unknown type may be a page with scripts: browsers must download it and never open it.
  if (!type) answer.headers.set('Content-Disposition', 'attachment');
  return answer;
});

/** The default pictures of the player, under the same paths as on the real file server. */
export const playerPictures = new Hono()
  .get('/bg_video_thumb.png', (c) => c.redirect('/files/video-poster.png'))
  .get('/bg_music_thumb.png', (c) => c.redirect('/files/music-poster.png'));
