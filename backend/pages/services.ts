import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { Hono, type Context } from 'hono';

import { searchAddresses } from '../data/computed/addresses';
import { metresPerDegree, middle, parks, river, stations, streets, townSize } from '../data/seed/town';

const maxResults = 50;
/** For tests: a search for exactly this word finds one entry, which sends the application an unreadable message. */
const unreadable = {
  query: '오류',
  list: [{ address: '읽을 수 없는 답 보내기 (점검용)', zonecode: '' }],
  isWhole: true,
};

const pin = (
  colour: string,
  mark: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="45" height="50" viewBox="0 0 45 50">
<ellipse cx="22.5" cy="46" rx="8" ry="3" fill="#0003"/>
<path d="M22.5 46C17 38 6.5 30.5 6.5 19a16 16 0 0 1 32 0C38.5 30.5 28 38 22.5 46Z" fill="${colour}" stroke="#fff" stroke-width="2.5"/>
${mark}</svg>`;
const pins = {
  'pin.svg': pin('#4c75ff', '<circle cx="22.5" cy="19" r="6" fill="#fff"/>'),
  'pin-selected.svg': pin(
    '#ff4d38',
    '<path d="m22.5 10.5 2.600 5.5 6 .8-4.400 4.200 1.100 6-5.300-3-5.300 3 1.100-6-4.400-4.200 6-.8Z" fill="#fff"/>',
  ),
};

const town = { middle, metresPerDegree, townSize, streets, parks, river, stations };

const readScript = (name: string) => readFile(path.join(__dirname, name), 'utf8');
const script = (c: Context, text: string) =>
  c.body(text, 200, { 'Content-Type': 'text/javascript; charset=UTF-8', 'Cache-Control': 'no-cache' });

/** Stands in for the scripts and pictures of the postcode service and the map service. */
export const services = new Hono()
  .get('/postcode.js', async (c) => script(c, await readScript('postcode.js')))
  .get('/map.js', async (c) => script(c, `const town = ${JSON.stringify(town)};\n${await readScript('map.js')}`))
  .get('/postcode/addresses', (c) => {
    const query = c.req.query('query') ?? '';
    if (query === unreadable.query) return c.json(unreadable);
    const found = searchAddresses(query);
    const list = found.slice(0, maxResults).map(({ address, zip }) => ({ address, zonecode: zip }));
    return c.json({ list, isWhole: found.length <= maxResults });
  })
  .get('/:name{pin(-selected)?\\.svg}', (c) =>
    c.body(pins[c.req.param('name') as keyof typeof pins], 200, { 'Content-Type': 'image/svg+xml' }),
  );
