import { readdirSync, readFileSync } from 'node:fs';

import { transformSync } from '@babel/core';

// What phones run on their drawing thread can't be run here; there, a function that was made elsewhere ends the
// application. The compiler moves callbacks that need nothing out of what surrounds them.
test('nothing that animates calls a function from another thread', () => {
  const caller = { name: 'metro', platform: 'android', supportsReactCompiler: true };
  const moving = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => ({ filename: `src/${file}`, text: readFileSync(`src/${file}`, 'utf8') }))
    .filter(({ text }) => /platform\/animation|gesture-handler/.test(text));
  const faulty = moving.filter(({ filename, text }) =>
    /__closure ?= ?\{[^}]*\b_temp\d*\b/.test(transformSync(text, { filename, caller })?.code ?? ''),
  );
  expect(moving.length).toBeGreaterThan(20);
  expect(faulty.map(({ filename }) => filename)).toEqual([]);
});
