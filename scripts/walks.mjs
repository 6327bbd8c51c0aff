// The walks in the browser, several files at a time.
import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { run } from 'node:test';
import { tap } from 'node:test/reporters';

// The longest come first, or one of them would still be running alone at the end. Mostly those with the most text.
const longer = ['ended', 'endedForms', 'gallery', 'tube'];
const length = (file) => (longer.includes(path.basename(file, '.test.ts')) ? 1e9 : statSync(file).size);
const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.test.ts'))
  .map((name) => path.resolve('e2e', name))
  .sort((one, other) => length(other) - length(one));

run({ files, concurrency: availableParallelism() })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(tap)
  .pipe(process.stdout);
