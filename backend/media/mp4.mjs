// Puts the pictures of a video and the frames of a tune into one MP4 file that can be played while it loads.
import { Buffer } from 'node:buffer';

const u32 = (...values) => {
  const out = Buffer.alloc(values.length * 4);
  values.forEach((v, i) => out.writeUInt32BE(v, i * 4));
  return out;
};
const u16 = (...values) => {
  const out = Buffer.alloc(values.length * 2);
  values.forEach((v, i) => out.writeUInt16BE(v, i * 2));
  return out;
};
const atom = (name, ...parts) => {
  const body = Buffer.concat(parts);
  return Buffer.concat([u32(body.length + 8), Buffer.from(name, 'latin1'), body]);
};
const matrix = u32(0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000);

/** The body of the atom at the end of the path, looked up from the start of `file`. */
function inside(file, path) {
  let body = file;
  for (const name of path) {
    let at = 0;
    while (at < body.length && body.toString('latin1', at + 4, at + 8) !== name) at += body.readUInt32BE(at);
    if (at >= body.length) throw new Error(`no ${name}`);
    body = body.subarray(at + 8, at + body.readUInt32BE(at));
  }
  return body;
}

/** The single pictures of an MP4 file with one video track, and the description of their coding. */
export function picturesOf(file) {
  const table = ['moov', 'trak', 'mdia', 'minf', 'stbl'];
  const list = (name) => inside(file, [...table, name]);
  const sizes = list('stsz');
  const chunks = list('stco');
  const runs = list('stsc');
  const frames = [];
  for (let chunk = 0, run = 0; chunk < chunks.readUInt32BE(4); chunk += 1) {
    if (run + 1 < runs.readUInt32BE(4) && runs.readUInt32BE(8 + (run + 1) * 12) === chunk + 1) run += 1;
    let at = chunks.readUInt32BE(8 + chunk * 4);
    for (let i = 0; i < runs.readUInt32BE(12 + run * 12); i += 1) {
      const size = sizes.readUInt32BE(4) || sizes.readUInt32BE(12 + frames.length * 4);
      frames.push(file.subarray(at, at + size));
      at += size;
    }
  }
  return { frames, entry: Buffer.from(list('stsd').subarray(8)) };
}

/**
 * tracks: {frames, entry, scale (ticks a second), span (ticks a frame), run (frames in a chunk), width, height};
 * without a width it is sound. `keys`: the frames, counted from 1, from which playing can start.
 */
export function movie(tracks) {
  const chunked = tracks.map(({ frames, run }) =>
    Array.from({ length: Math.ceil(frames.length / run) }, (_, i) => frames.slice(i * run, (i + 1) * run)),
  );
  // Chunks of all tracks by turns, as they are played.
  const order = chunked[0].flatMap((_, i) => chunked.map((own) => own[i]).filter(Boolean));
  const lengths = tracks.map(({ frames, span, scale }) => Math.round((frames.length * span * 1000) / scale));

  const head = (start) => {
    const places = new Map();
    let at = start;
    for (const chunk of order) {
      places.set(chunk, at);
      at += chunk.reduce((sum, frame) => sum + frame.length, 0);
    }
    const trak = ({ frames, entry, scale, span, run, width = 0, height = 0, keys }, i) => {
      const total = frames.length * span;
      const picture = width > 0;
      return atom(
        'trak',
        atom(
          'tkhd',
          u32(3, 0, 0, i + 1, 0, lengths[i], 0, 0),
          u16(0, 0, picture ? 0 : 0x100, 0),
          matrix,
          u32(width << 16, height << 16),
        ),
        atom(
          'mdia',
          atom('mdhd', u32(0, 0, 0, scale, total), u16(0x55c4, 0)),
          atom('hdlr', u32(0, 0), Buffer.from(picture ? 'vide' : 'soun'), u32(0, 0, 0), Buffer.from('\0')),
          atom(
            'minf',
            picture ? atom('vmhd', u32(1), u16(0, 0, 0, 0)) : atom('smhd', u32(0), u16(0, 0)),
            atom('dinf', atom('dref', u32(0, 1), atom('url ', u32(1)))),
            atom(
              'stbl',
              atom('stsd', u32(0, 1), entry),
              atom('stts', u32(0, 1, frames.length, span)),
              ...(keys ? [atom('stss', u32(0, keys.length, ...keys))] : []),
              atom('stsc', u32(0, 1, 1, run, 1)),
              atom('stsz', u32(0, 0, frames.length, ...frames.map((frame) => frame.length))),
              atom('stco', u32(0, chunked[i].length, ...chunked[i].map((chunk) => places.get(chunk)))),
            ),
          ),
        ),
      );
    };
    return Buffer.concat([
      atom('ftyp', Buffer.from('isom'), u32(512), Buffer.from('isomiso2avc1mp41')),
      atom(
        'moov',
        atom(
          'mvhd',
          u32(0, 0, 0, 1000, Math.max(...lengths), 0x10000),
          u16(0x100, 0),
          u32(0, 0),
          matrix,
          u32(0, 0, 0, 0, 0, 0, tracks.length + 1),
        ),
        ...tracks.map(trak),
      ),
    ]);
  };
  const data = Buffer.concat(order.flat());
  const size = head(0).length;
  return Buffer.concat([head(size + 8), u32(data.length + 8), Buffer.from('mdat'), data]);
}

export const soundEntry = (rate, header) =>
  atom('fLaC', u32(0), u16(0, 1), u32(0, 0), u16(1, 16, 0, 0), u32(rate * 0x10000), atom('dfLa', u32(0), header));
