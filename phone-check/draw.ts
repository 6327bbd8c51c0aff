// Draws screens as they stand on a phone, into dist/phone-pictures.
import { openApplication } from './openApplication';
import { savePicture } from './pictures';
import { findScreens } from './screens';
import type { System } from './startPhone';

const os = (process.env.OS ?? 'android') as System;
/** Pictures and animations come to rest. */
const REST = 1500;

async function draw() {
  const { phone } = await openApplication(os);
  const { each } = await findScreens(phone);
  for await (const name of each()) {
    await phone.pass(REST);
    await savePicture(phone.picture(), `dist/phone-pictures/${os}/${name}.png`);
  }
}

// Whatever nobody takes ends among the faults of the phone, which this command doesn't read.
draw().catch((failure: unknown) => {
  console.error(failure);
  process.exitCode = 1;
});
