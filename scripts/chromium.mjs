import { accessSync, constants } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const places = [
  ...(process.env.PATH ?? '').split(path.delimiter),
  '/Applications/Chromium.app/Contents/MacOS',
  '/Applications/Google Chrome.app/Contents/MacOS',
];
const isExecutable = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The path of the browser for the tests: CHROME_PATH, or a Chromium or Chrome that is found on this machine. */
export const findChromium = () =>
  process.env.CHROME_PATH ??
  places
    .flatMap((place) => [...names, 'Chromium', 'Google Chrome'].map((name) => path.join(place, name)))
    .find((file) => isExecutable(file));

export const missingChromium =
  'Chromium is missing: install it (Debian: apt-get install chromium) or set CHROME_PATH to a Chromium or Chrome.';
