// Names the components and hooks that React's compiler leaves as they stand: these draw everything below them anew
// each time they are drawn, so a press that concerns one of them waits for all of it.
import { transformFileSync } from '@babel/core';
import compiler from 'babel-plugin-react-compiler';
import { readdirSync } from 'node:fs';
import path from 'node:path';

const left = [];
for (const name of readdirSync('src', { recursive: true })) {
  if (!/\.tsx?$/.test(name) || /\.test\.tsx?$/.test(name)) continue;
  const file = path.join('src', name);
  const logEvent = (_, { kind, detail, fnLoc }) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return;
    const { loc = fnLoc, reason = 'the compiler failed' } = detail?.options ?? {};
    left.push(`${file}:${loc?.start.line}: ${reason}`);
  };
  transformFileSync(file, {
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [[compiler, { logger: { logEvent } }]],
  });
}
for (const line of new Set(left)) console.error(line);
process.exitCode = left.length ? 1 : 0;
