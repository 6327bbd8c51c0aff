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

/** The content of a nested atom; `path` has the names from the outermost one inwards. */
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

/** The encoded frames of an MP4 file with one video track, and the sample entry that describes their encoding. */
export function readVideoTrack(file) {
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
  return { frames, sampleEntry: Buffer.from(list('stsd').subarray(8)) };
}

/**
 * tracks: {frames, sampleEntry, timescale (ticks in a second), frameDuration (in ticks), framesPerChunk, width, height,
 * keyFrames}. A track without a width is sound. `keyFrames`: the frames, counted from 1, at which playing can start.
 */
export function writeMp4(tracks) {
  const chunked = tracks.map(({ frames, framesPerChunk }) =>
    Array.from({ length: Math.ceil(frames.length / framesPerChunk) }, (_, i) =>
      frames.slice(i * framesPerChunk, (i + 1) * framesPerChunk),
    ),
  );
  // The chunks of the tracks alternate, in the order in which they are played.
  const order = chunked[0].flatMap((_, i) => chunked.map((own) => own[i]).filter(Boolean));
  const lengths = tracks.map(({ frames, frameDuration, timescale }) =>
    Math.round((frames.length * frameDuration * 1000) / timescale),
  );

  const head = (start) => {
    const places = new Map();
    let at = start;
    for (const chunk of order) {
      places.set(chunk, at);
      at += chunk.reduce((sum, frame) => sum + frame.length, 0);
    }
    const trak = (
      { frames, sampleEntry, timescale, frameDuration, framesPerChunk, width = 0, height = 0, keyFrames },
      i,
    ) => {
      const total = frames.length * frameDuration;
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
          atom('mdhd', u32(0, 0, 0, timescale, total), u16(0x55c4, 0)),
          atom('hdlr', u32(0, 0), Buffer.from(picture ? 'vide' : 'soun'), u32(0, 0, 0), Buffer.from('\0')),
          atom(
            'minf',
            picture ? atom('vmhd', u32(1), u16(0, 0, 0, 0)) : atom('smhd', u32(0), u16(0, 0)),
            atom('dinf', atom('dref', u32(0, 1), atom('url ', u32(1)))),
            atom(
              'stbl',
              atom('stsd', u32(0, 1), sampleEntry),
              atom('stts', u32(0, 1, frames.length, frameDuration)),
              ...(keyFrames ? [atom('stss', u32(0, keyFrames.length, ...keyFrames))] : []),
              atom('stsc', u32(0, 1, 1, framesPerChunk, 1)),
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

export const soundSampleEntry = (rate, header) =>
  atom('fLaC', u32(0), u16(0, 1), u32(0, 0), u16(1, 16, 0, 0), u32(rate * 0x10000), atom('dfLa', u32(0), header));
