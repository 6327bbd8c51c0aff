import { accessSync, constants } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const places = [
  ...(process.env.PATH ?? '').split(path.delimiter),
  '/Applications/Chromium.app/Contents/MacOS',
  '/Applications/Google Chrome.app/Contents/MacOS',
];
const runs = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser for the walks: CHROME_PATH, else one found on this machine. */
export const findChromium = () =>
  process.env.CHROME_PATH ??
  places
    .flatMap((place) => [...names, 'Chromium', 'Google Chrome'].map((name) => path.join(place, name)))
    .find((file) => runs(file));

export const missingChromium =
  'Chromium is missing: install it (Debian: apt-get install chromium) or set CHROME_PATH to a Chromium or Chrome.';
