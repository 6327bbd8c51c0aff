// Saves a picture of each screen, as a phone lays it out, in dist/phone-pictures.
import { openApplication } from './openApplication';
import { savePicture } from './savePicture';
import { findScreens } from './findScreens';
import type { System } from './startPhone';

const os = (process.env.OS ?? 'android') as System;
/** The time in which images load and animations end. */
const SETTLE_TIME = 1500;

async function draw() {
  const { phone } = await openApplication(os);
  const { openEach } = await findScreens(phone);
  for await (const name of openEach()) {
    await phone.advance(SETTLE_TIME);
    await savePicture(phone.drawing(), `dist/phone-pictures/${os}/${name}.png`);
  }
}

// An unhandled rejection would only be recorded among the phone's faults, which this command doesn't read.
draw().catch((failure: unknown) => {
  console.error(failure);
  process.exitCode = 1;
});
