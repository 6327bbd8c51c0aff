// Tells which packages a bundle is made of, with their licences.
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const wasmFiles = require('./wasmFiles.json');

/** Pictures are drawn with these when the project is installed. */
const drawnWith = ['@iconify-json/ph', '@expo-google-fonts/jua'];
const nameOf = (file) => /^(@[^/]+\/)?[^/]+/.exec(file)[0];

const textIn = (...file) =>
  readFileSync(path.join(...file), 'utf8')
    .replaceAll('\r', '')
    .trim();

/** Who has made what is published without its text. */
const owners = {
  '@iconify-json/ph': 'Phosphor Icons',
  '@react-native/normalize-colors': 'Meta Platforms, Inc. and affiliates.',
  'lottie-react-native': 'Emilio Rodriguez',
  'metro-runtime': 'Meta Platforms, Inc. and affiliates.',
};
/** But for the owner, the words of these licences are the same everywhere. */
const words = { MIT: 'react/LICENSE', 'Apache-2.0': 'typescript/LICENSE.txt' };
function usualText(licence, name) {
  if (words[licence] && owners[name])
    return `Copyright (c) ${owners[name]}\n\n${textIn('node_modules', words[licence]).replace(/^Copyright .*\n+/m, '')}`;
  console.warn(`${name} comes without the text of its licence: name its owner in scripts/licences.js`);
  return licence;
}

const packageOf = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/;

function read(folder) {
  const info = path.join(folder, 'package.json');
  if (!existsSync(info)) return undefined;
  const { name, license, homepage, repository } = JSON.parse(readFileSync(info, 'utf8'));
  const file = readdirSync(folder).find((one) => /^(licen[cs]e|copying)/i.test(one));
  return {
    name,
    link: (repository?.url ?? repository ?? homepage ?? '').replace(/^git\+|\.git$/g, ''),
    text: file && textIn(folder, file),
    license,
  };
}

/** One record for the packages of a family that have the same text: their names stand one per line. */
function licencesOf(files, others) {
  const folders = new Set([...files].map((file) => packageOf.exec(file)?.[0]).filter(Boolean));
  for (const name of others) folders.add(path.resolve('node_modules', name));
  const packages = [...folders].map(read).filter(Boolean);
  const families = new Map();
  for (const { name, link, license, ...own } of packages) {
    // A package without a text of its own has that of the repository it comes from.
    const text =
      own.text ?? packages.find((other) => other.text && other.link === link)?.text ?? usualText(license, name);
    const family = `${link || name} ${text}`;
    const known = families.get(family) ?? { names: new Set(), link, text };
    families.set(family, known);
    known.names.add(name);
  }
  const texts = [...new Set([...families.values()].map(({ text }) => text))];
  const records = [...families.values()].map(({ names, link, text }) => ({
    title: [...names].sort().join('\n'),
    link,
    text: texts.indexOf(text),
  }));
  return { texts, records: records.sort((a, b) => (a.title < b.title ? -1 : 1)) };
}

/** For Metro: puts the licences of everything in the bundle into the one module that waits for them. */
function putLicences(module) {
  return ({ dependencies, transformOptions }) => {
    // Beside the bundle, a browser fetches these.
    const others = [...drawnWith, ...(transformOptions.platform === 'web' ? wasmFiles.map(nameOf) : [])];
    for (const { data } of dependencies.get(module)?.output ?? []) {
      data.code = data.code.replace(/(['"`])\{\}\1/, () =>
        JSON.stringify(JSON.stringify(licencesOf(dependencies.keys(), others))),
      );
    }
  };
}

module.exports = { putLicences };
