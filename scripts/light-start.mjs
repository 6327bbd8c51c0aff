// The bundler loads what several screens share with the page, though the first screen needs none of it. Here only its
// address stays; src/platform/sharedCode.web.ts fetches it before the first of those screens.
import { readFileSync, writeFileSync } from 'node:fs';

const page = `${process.argv[2]}/index.html`;
const html = readFileSync(page, 'utf8');
writeFileSync(
  page,
  html.replace(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/, '<link id="shared-code" href="$1" />'),
);
