// Collects the licences of all packages that a bundle contains.
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const wasmFiles = require('./wasmFiles.json');

/** The packages with which the application's pictures are drawn. No bundle imports them. */
const pictureSources = ['@iconify-json/ph', '@expo-google-fonts/jua'];
const nameOf = (file) => /^(@[^/]+\/)?[^/]+/.exec(file)[0];

const textIn = (...file) =>
  readFileSync(path.join(...file), 'utf8')
    .replaceAll('\r', '')
    .trim();

/** The owners of packages that are published without the text of their licence. */
const owners = {
  '@iconify-json/ph': 'Phosphor Icons',
  '@react-native/normalize-colors': 'Meta Platforms, Inc. and affiliates.',
  'lottie-react-native': 'Emilio Rodriguez',
  'metro-runtime': 'Meta Platforms, Inc. and affiliates.',
};
/** Files with the standard text of these licences, which only differs in the owner. */
const standardTexts = { MIT: 'react/LICENSE', 'Apache-2.0': 'typescript/LICENSE.txt' };
function standardText(licence, name) {
  if (standardTexts[licence] && owners[name])
    return `Copyright (c) ${owners[name]}\n\n${textIn('node_modules', standardTexts[licence]).replace(/^Copyright .*\n+/m, '')}`;
  console.warn(`${name} comes without the text of its licence: name its owner in scripts/licences.js`);
  return licence;
}

const packageOf = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/;

function readPackage(folder) {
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

/** Packages from the same repository with the same licence text share one record, with each name on its own line. */
function licencesOf(files, others) {
  const folders = new Set([...files].map((file) => packageOf.exec(file)?.[0]).filter(Boolean));
  for (const name of others) folders.add(path.resolve('node_modules', name));
  const packages = [...folders].map(readPackage).filter(Boolean);
  const families = new Map();
  for (const { name, link, license, ...own } of packages) {
    // Without a licence text of its own, a package takes that of another package from the same repository.
    const text =
      own.text ?? packages.find((other) => other.text && other.link === link)?.text ?? standardText(license, name);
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

/** For Metro: writes the licences of everything in the bundle into `module`, in place of its text '{}'. */
function putLicences(module) {
  return ({ dependencies, transformOptions }) => {
    // Browsers load these files in addition to the bundle.
    const others = [...pictureSources, ...(transformOptions.platform === 'web' ? wasmFiles.map(nameOf) : [])];
    for (const { data } of dependencies.get(module)?.output ?? []) {
      data.code = data.code.replace(/(['"`])\{\}\1/, () =>
        JSON.stringify(JSON.stringify(licencesOf(dependencies.keys(), others))),
      );
    }
  };
}

module.exports = { putLicences };
