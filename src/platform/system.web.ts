import { browser } from './browser.web';

export type PhoneSystem = 'android' | 'ios';

const { userAgent = '', maxTouchPoints = 0 } = browser.navigator ?? {};
/** iPads say that they are Macs, which have no touch screen. */
const isApple = /iPhone|iPad|iPod/.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1);
const chosen = new URLSearchParams(browser.location?.search).get('os');

/** The phone system that a browser stands for. `?os=ios` and `?os=android` choose by hand. */
export const OS: PhoneSystem = chosen === 'ios' || (isApple && chosen !== 'android') ? 'ios' : 'android';
export const apiLevel = OS === 'android' ? 34 : 0;
/** Stays in the address, so that a choice by hand outlasts a reload. */
export const chosenSystem = chosen ? `?os=${OS}` : '';

// iPhones zoom into a field with letters below 16 points, and stay so. They hold this limit for that alone, not for
// fingers; other systems would hold it for both.
if (OS === 'ios') {
  const viewport = browser.document?.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport) viewport.content += ', maximum-scale=1';
}
