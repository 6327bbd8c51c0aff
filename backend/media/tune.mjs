// Little tunes on a toy xylophone, as FLAC frames. This format is simple enough to write without a library, and every
// player reads it.
import { Buffer } from 'node:buffer';

const rate = 16_000;
const blockSize = 4000;
const beat = 10_000; // in samples: 96 beats a minute
const scale = [0, 2, 4, 7, 9, 12, 14, 16];
const unusedBits = 4; // the lowest bits of each sample are always 0: half the size, no audible difference

const melodies = [
  [0, 2, 4, -1, 4, 3, 2, -1, 1, 2, 3, -1, 2, 1, 0, -1],
  [4, 4, 5, 4, 2, -1, 0, -1, 1, 1, 2, 1, 3, -1, 2, -1],
  [0, 0, 3, 3, 4, 4, 3, -1, 2, 2, 1, 1, 2, 1, 0, -1],
  [5, -1, 4, 3, 4, -1, 2, -1, 3, -1, 2, 1, 0, 1, 2, -1],
];

/** Each melody lasts eight beats. The third of every four is a different one. */
function samples(n, seconds) {
  const out = new Float32Array(seconds * rate);
  const addNote = (at, step, loud, length) => {
    const octave = Math.floor(step / scale.length);
    const f = 392 * 2 ** ((scale[((step % scale.length) + scale.length) % scale.length] + 12 * octave + (n % 5)) / 12);
    for (let i = 0; i < length && at + i < out.length; i += 1) {
      const t = i / rate;
      const tone = Math.sin(2 * Math.PI * f * t) + 0.28 * Math.exp(-t * 9) * Math.sin(2 * Math.PI * f * 3.93 * t);
      out[at + i] += loud * Math.min(1, i / 40) * Math.exp(-t * 5) * tone;
    }
  };
  for (let round = 0; round * 8 * beat < out.length; round += 1) {
    const melody = melodies[(n + (round % 4 === 2 ? 1 : 0)) % melodies.length];
    melody.forEach((step, i) => {
      const at = (round * 16 + i) * (beat / 2);
      if (step >= 0) addNote(at, step, 0.24, 12_000);
      if (i % 4 === 0) addNote(at, (i % 8 ? 3 : 0) - 8, 0.15, 14_000);
    });
  }
  // The last notes fade, so that the end doesn't click.
  for (let i = 1; i <= 800; i += 1) out[out.length - i] *= i / 800;
  return new Int16Array(out.map((v) => Math.round((Math.max(-1, Math.min(1, v)) * 32_767) / 2 ** unusedBits)));
}

function bitWriter() {
  const bytes = [];
  let [hold, free] = [0, 8];
  const put = (value, count) => {
    for (let left = count; left > 0;) {
      const taken = Math.min(left, free);
      left -= taken;
      free -= taken;
      hold |= (Math.floor(value / 2 ** left) & (2 ** taken - 1)) << free;
      if (!free) {
        bytes.push(hold);
        [hold, free] = [0, 8];
      }
    }
  };
  return { bytes, put, align: () => free < 8 && put(0, free) };
}
const crc = (bytes, width, polynomial) =>
  bytes.reduce((sum, byte) => {
    let value = sum ^ (byte << (width - 8));
    for (let i = 0; i < 8; i += 1) value = value & (1 << (width - 1)) ? (value << 1) ^ polynomial : value << 1;
    return value & (2 ** width - 1);
  }, 0);

/** Encodes one block: second differences, Rice-coded in eight parts. */
function frame(values, number) {
  const { bytes, put, align } = bitWriter();
  put(0xfff8, 16);
  put(0x75, 8); // the block size follows in 16 bits; 16 kHz
  put(0x08, 8); // mono, 16 bits a sample
  if (number < 128) put(number, 8);
  else [0xc0 | (number >> 6), 0x80 | (number & 63)].forEach((byte) => put(byte, 8));
  put(blockSize - 1, 16);
  put(crc(bytes, 8, 0x07), 8);
  put(0b00010101, 8); // second-order predictor, some lowest bits unused
  put(1, unusedBits);
  const own = 2 ** (16 - unusedBits);
  [values[0], values[1]].forEach((v) => put((v + own) % own, 16 - unusedBits));
  put(3, 6);
  for (let part = 0; part < 8; part += 1) {
    const folded = [];
    for (let i = Math.max(2, (part * blockSize) / 8); i < ((part + 1) * blockSize) / 8; i += 1) {
      const rest = values[i] - 2 * values[i - 1] + values[i - 2];
      folded.push(rest < 0 ? -2 * rest - 1 : 2 * rest);
    }
    const mean = folded.reduce((sum, v) => sum + v, 0) / folded.length;
    const k = Math.max(0, Math.min(14, Math.round(Math.log2(mean + 0.5))));
    put(k, 4);
    for (const v of folded) {
      put(0, v >> k);
      put(1, 1);
      put(v & (2 ** k - 1), k);
    }
  }
  align();
  put(crc(bytes, 16, 0x8005), 16);
  return Buffer.from(bytes);
}

/** The tune n: its frames of `blockSize` samples each, and the FLAC header that describes them. */
export function tune(n, seconds) {
  const all = samples(n, seconds);
  const frames = Array.from({ length: all.length / blockSize }, (_, i) =>
    frame(all.subarray(i * blockSize, (i + 1) * blockSize), i),
  );
  const { bytes, put } = bitWriter();
  put(0x80000022, 32);
  put(blockSize, 16);
  put(blockSize, 16);
  put(0, 48);
  put(rate, 20);
  put(0, 3);
  put(15, 5);
  put(all.length, 36);
  put(0, 128);
  return { frames, header: Buffer.from(bytes), rate, blockSize };
}
