// A designer's files take the place of the drawn ones: they lie in designed/, under the same path and name.
import fs from 'node:fs';

if (fs.existsSync('designed')) fs.cpSync('designed', '.', { recursive: true });
