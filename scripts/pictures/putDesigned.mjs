// Copies the files of a designer from designed/ over the drawn pictures with the same path and name.
import fs from 'node:fs';

if (fs.existsSync('designed')) fs.cpSync('designed', '.', { recursive: true });
