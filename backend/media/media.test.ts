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

test('every kind of file that the seed mentions is drawn, in the size that its record says', async () => {
  const names = fileNamesIn(db);
  // One for each kind: numbers differ, "product-#-detail.png" stays apart from "product-#-#.png".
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

test('a video holds pictures and sound of the length that its record says', async () => {
  const { bytes } = await load('tube-2.mp4');
  const film = bytes.toString('latin1');
  expect([film.includes('avc1'), film.includes('fLaC')]).toEqual([true, true]);
  const header = film.indexOf('mvhd') + 4;
  expect(bytes.readUInt32BE(header + 16) / bytes.readUInt32BE(header + 12)).toBe(
    find(db.videos, 'tubeNo', 2)!.revivTime,
  );
});

test('the pictures of the player stand where the file server has them', async () => {
  for (const kind of ['video', 'music']) {
    const answer = await app.request(`/yelu_oper/static/bg_${kind}_thumb.png`);
    expect((await load(answer.headers.get('Location')!.replace('/files/', ''))).type).toBe('image/png');
  }
});

test('a file that nobody mentions does not exist', async () => {
  for (const name of ['product-1001-99.png', 'tube-999.mp4', 'missing.mp4', 'worker.mjs'])
    expect([name, (await load(name)).status]).toEqual([name, 404]);
});
