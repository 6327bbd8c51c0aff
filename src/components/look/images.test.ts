import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('`images.ts` is up to date with the table of pictures', () => {
  const file = path.join(mkdtempSync(path.join(tmpdir(), 'registry-')), 'images.ts');
  execFileSync(process.execPath, ['scripts/pictures/registry.mjs', file, '../../assets']);
  expect(readFileSync('src/components/look/images.ts', 'utf8')).toBe(readFileSync(file, 'utf8'));
});
