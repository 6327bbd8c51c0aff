import type { Page } from 'playwright-core';

import { press } from './steps';

/** The EXIF block that cameras write into a photo taken upright: "rotate by 90 degrees". */
const TURNED = 'ffe1002245786966000049492a0008000000010012010300010000000600000000000000';

/** A photo like those of phones, 12 megapixels by default. */
export async function photo(page: Page, name: string, { width = 4000, height = 3000, turned = false } = {}) {
  const data = await page.evaluate(
    async ([w, h]) => {
      const canvas = new OffscreenCanvas(w, h);
      const context = canvas.getContext('2d')!;
      for (let i = 0; i < 400; i++) {
        context.fillStyle = `hsl(${i * 37} 60% 60%)`;
        context.fillRect((i * 997) % w, (i * 613) % h, w / 8, h / 8);
      }
      const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
      const bytes = new Uint8Array(await blob.arrayBuffer());
      let text = '';
      for (let i = 0; i < bytes.length; i += 8192) text += String.fromCharCode(...bytes.subarray(i, i + 8192));
      return btoa(text);
    },
    [width, height] as const,
  );
  const hex = Buffer.from(data, 'base64').toString('hex');
  const buffer = Buffer.from(turned ? hex.slice(0, 4) + TURNED + hex.slice(4) : hex, 'hex');
  return { name, mimeType: 'image/jpeg', buffer };
}

/** Adds photos to the form that is open. */
export async function attach(page: Page, ...files: Awaited<ReturnType<typeof photo>>[]) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, /^사진 추가/);
  await (await chooser).setFiles(files);
}
