// Runs the browser tests, several files at a time.
import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { run } from 'node:test';
import { tap } from 'node:test/reporters';

// The slowest files start first, so that none of them runs alone at the end. Except for those named here, larger files
// take longer.
const slowest = ['ended', 'endedForms', 'gallery', 'tube'];
const length = (file) => (slowest.includes(path.basename(file, '.test.ts')) ? 1e9 : statSync(file).size);
const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.test.ts'))
  .map((name) => path.resolve('e2e', name))
  .sort((one, other) => length(other) - length(one));

run({ files, concurrency: availableParallelism() })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(tap)
  .pipe(process.stdout);
