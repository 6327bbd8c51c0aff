import { app } from './app';
import { ask, tokenOf } from './ask';
import { storeUploads } from './data/changes';
import { backendOrigin } from './data/files';
import { nth } from './data/helpers';
import { db, reset } from './data/tables';

const control = async (name: string, values?: object) =>
  (
    await app.request(`/control/${name}`, { method: values ? 'POST' : 'GET', body: values && JSON.stringify(values) })
  ).json();
beforeEach(() => control('reset', {}));

test('every path answers the preflight request of another origin', async () => {
  for (const path of ['/api/v1/on/mber/info', '/files/place-101-1.png']) {
    const headers = {
      Origin: 'http://localhost:4001',
      'Access-Control-Request-Headers': 'authorization,x-client-desc',
    };
    const answer = await app.request(path, { method: 'OPTIONS', headers });
    expect(answer.status).toBe(204);
    expect(answer.headers.get('Access-Control-Allow-Headers')).toMatch(/Authorization,X-Client-Desc,Content-Type/);
  }
});

test.each([
  ['TAGS(OsType/ANDROID;OsVer/14;DType/PHONE;DModel/SM-S911N;Aver/1.0.0;AType/U)', 200],
  ['TAGS(OsType/IOS;OsVer/18.1;DType/PHONE;DModel/iPhone (SE);Aver/1.0.0;AType/U)', 200],
  ['curl/8', 608],
])('the header X-Client-Desc must have the agreed form: %s', async (client, code) => {
  const answer = await app.request('/api/v1/sys/app/ver', { headers: { 'X-Client-Desc': client } });
  expect(answer.ok ? 200 : ((await answer.json()) as { code: number }).code).toBe(code);
});

test('addresses in a response start with the origin of this backend or of the page that sent the request', async () => {
  const answer = await app.request('http://10.0.0.2:4000/api/v1/notice/get-popup', {
    headers: { Origin: 'http://localhost:4001' },
  });
  expect(await answer.json()).toMatchObject({
    body: {
      imageUrl: 'http://10.0.0.2:4000/files/start-popup.png',
      popupUrl: 'http://localhost:4001/EventDetail/60',
    },
  });
});

test('/control: a prepared response, a changed record, and a log without secrets', async () => {
  await control('next', { path: '/v1/sys/app', times: 2, status: 500, code: 500, message: '점검 중입니다.' });
  expect(await ask('GET /v1/sys/app/ver')).toEqual({ status: 500, code: 500, message: '점검 중입니다.' });
  expect((await ask('GET /v1/sys/app/ver')).status).toBe(500);
  await control('patch', { table: 'startUp', key: '1', values: { appVer: '2.0.0' } });
  expect((await ask('GET /v1/sys/app/ver')).body).toMatchObject({ appVer: '2.0.0' });
  await control('next', { path: '/v1/misn', body: null });
  expect(await ask('GET /v1/misn/result-list')).toEqual({ status: 200, body: null });
  await control('next', { path: '/v1/sys', drop: true });
  await expect(ask('GET /v1/sys/app/ver')).rejects.toThrow();
  const token = tokenOf(1001);
  await control('next', { path: '/v1/on/mber/new-nick', drop: 'after' });
  await expect(ask('POST /v1/on/mber/new-nick', { mberNcnm: '하준맘' }, token)).rejects.toThrow();
  expect((await ask('GET /v1/on/mber/info', {}, token)).body).toMatchObject({ mberNcnm: '하준맘' });

  await ask('POST /v1/auth/login', { mberId: 'parent@yelu.test', mberPassword: 'Yelu2580!' });
  const log = (await control('log')) as { path: string; members: object }[];
  expect(log.at(-1)).toMatchObject({ path: '/v1/auth/login', status: 200, members: { mberId: 'parent@yelu.test' } });
  expect(JSON.stringify(log)).not.toContain('Yelu2580!');
});

test('/control answers only requests from this machine', async () => {
  const env = { incoming: { socket: { remoteAddress: '192.168.0.7' } } };
  expect((await app.request('/control/log', {}, env)).status).toBe(404);
});

test('long texts are shortened in the log, but saved as they were typed', async () => {
  const bbsCn = `{web} {backend} ${'가'.repeat(5000)}`;
  const token = tokenOf(1001);
  await ask('POST /v1/bbs/save', { ctgryCode: 11, bbsDp: 1, bbsSj: '{web}', bbsCn }, token);
  expect(JSON.stringify(await control('log')).length).toBeLessThan(3000);
  expect((await ask('POST /v1/bbs/detail', { bbsNo: db.lastNo }, token)).body).toMatchObject([{ bbsCn }]);
});

test('files can be requested by byte range, and an uploaded page is never served as HTML', async () => {
  const bytes = new TextEncoder().encode('0123456789');
  const keep = (name: string, type: string) => nth(storeUploads([{ name, type, bytes }]), 0);
  const [film, page] = [keep('film.mp4', 'video/mp4'), keep('page.html', 'text/html')];
  const load = (url: string, range?: string) =>
    app.request(url.replace(backendOrigin, ''), { headers: range ? { Range: range } : {} });
  for (const [range, status, text, place] of [
    ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
    ['bytes=8-', 206, '89', 'bytes 8-9/10'],
    ['bytes=-3', 206, '789', 'bytes 7-9/10'],
    ['bytes=4-99', 206, '456789', 'bytes 4-9/10'],
    ['bytes=10-', 416, '', 'bytes */10'],
  ] as const) {
    const part = await load(film.fileUrl, range);
    expect([part.status, await part.text(), part.headers.get('Content-Range')]).toEqual([status, text, place]);
  }
  expect((await load(film.fileUrl)).headers.get('Content-Type')).toBe('video/mp4');
  expect((await load(page.fileUrl)).headers.get('Content-Type')).toBe('application/octet-stream');
  expect((await load('/files/missing.png')).status).toBe(404);
  expect((await load('/files/..%2Fapp.ts')).status).toBe(404);
});

test('a form that breaks off is refused', async () => {
  const answer = await app.request('/api/v1/chldrn/save', {
    method: 'POST',
    headers: { Authorization: tokenOf(1001), 'Content-Type': 'multipart/form-data; boundary=x' },
    body: '--x\r\nContent-Disposition: form-data; name="chldrnNm"\r\n\r\n하',
  });
  expect([answer.status, await answer.json()]).toEqual([400, { code: 400, message: '잘못된 요청 입니다.' }]);
});

test.each([
  ['objects in a list of texts', '{"tubeNo":[{"toString":null}]}', 400],
  ['thousands of nested lists', `{"tubeNo":1,"other":${'['.repeat(20000)}${']'.repeat(20000)}}`, 200],
])('a hostile request breaks nothing: %s', async (_, body, status) => {
  const headers = { Authorization: tokenOf(1001), 'Content-Type': 'application/json' };
  expect((await app.request('/api/v1/tube/pick-set', { method: 'POST', headers, body })).status).toBe(status);
});

test('in the seed, file numbers are unique and every enrolment has its schedule', () => {
  reset();
  const numbers = db.files.map((file) => file.fileNo);
  expect(new Set(numbers).size).toBe(numbers.length);
  for (const booked of db.enrolments) {
    expect(
      db.schedules.some(({ schdulNo, classNo }) => schdulNo === booked.schdulNo && classNo === booked.classNo),
    ).toBe(true);
  }
});
