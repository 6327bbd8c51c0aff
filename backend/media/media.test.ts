import { app } from '../app';
import { fileNamesIn, filesOrigin } from '../data/files';
import { find } from '../data/helpers';
import { db } from '../data/tables';

const load = async (name: string) => {
  const answer = await app.request(`/files/${name}`);
  return {
    status: answer.status,
    type: answer.headers.get('Content-Type'),
    bytes: Buffer.from(await answer.arrayBuffer()),
  };
};

test('files of every kind in the seed are drawn, in the size that their record gives', async () => {
  const names = fileNamesIn(db);
  // One file of each kind: names of the same kind only differ in their numbers. "product-#-detail.png" and
  // "product-#-#.png" are two kinds.
  const kinds = new Map(
    names.filter((name) => !/^missing|mp4$/.test(name)).map((name) => [name.replace(/\d+/g, '#'), name]),
  );
  expect(kinds.size).toBeGreaterThan(20);
  const files = await Promise.all(Array.from(kinds.values(), async (name) => ({ name, ...(await load(name)) })));
  for (const { name, status, type, bytes } of files) {
    expect([name, status]).toEqual([name, 200]);
    if (type !== 'image/png') continue;
    const file = find(db.files, 'fileUrl', `${filesOrigin}/${name}`);
    expect(bytes.toString('latin1', 1, 4)).toBe('PNG');
    if (file?.fileWidth)
      expect([name, bytes.readUInt32BE(16), bytes.readUInt32BE(20)]).toEqual([name, file.fileWidth, file.fileHeight]);
  }
});

test('a video has pictures and sound, and is as long as its record says', async () => {
  const { bytes } = await load('tube-2.mp4');
  const film = bytes.toString('latin1');
  expect([film.includes('avc1'), film.includes('fLaC')]).toEqual([true, true]);
  const header = film.indexOf('mvhd') + 4;
  expect(bytes.readUInt32BE(header + 16) / bytes.readUInt32BE(header + 12)).toBe(
    find(db.videos, 'tubeNo', 2)!.revivTime,
  );
});

test('the default pictures of the player have the same paths as on the real file server', async () => {
  for (const kind of ['video', 'music']) {
    const answer = await app.request(`/yelu_oper/static/bg_${kind}_thumb.png`);
    expect((await load(answer.headers.get('Location')!.replace('/files/', ''))).type).toBe('image/png');
  }
});

test('a file that the seed does not mention is not found', async () => {
  for (const name of ['product-1001-99.png', 'tube-999.mp4', 'missing.mp4', 'worker.mjs'])
    expect([name, (await load(name)).status]).toEqual([name, 404]);
});
