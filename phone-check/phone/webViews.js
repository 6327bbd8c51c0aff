// Imitates the pages in web views, and what the system does to them.
import { android, phone } from './engine.js';
import { dispatchEvent, visibleNodes } from './tree.js';

const view = () => {
  const found = visibleNodes().findLast(({ name }) => name === 'RNCWebView');
  if (!found) throw new Error('no web page is shown');
  return found;
};
const send = (type, event) => dispatchEvent(view(), type, event);

let lastLock = 0;
const decisions = new Map();
export const webViewModule = {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier: (loads, lock) => void decisions.set(lock, loads),
};

phone.page = {
  /** The source that the application has given the web view, as JSON. */
  source: () => JSON.stringify(view().props.newSource),
  loads: (url) => {
    send('topLoadingStart', { url, loading: true });
    send('topLoadingFinish', { url, loading: false });
  },
  posts: (data) => send('topMessage', { data }),
  /** Presses a link in the page. True if the application lets the page load it. */
  followsLink: (url) => {
    lastLock += 1;
    send('topShouldStartLoadWithRequest', { url, lockIdentifier: lastLock, ...(!android && { isTopFrame: true }) });
    return decisions.get(lastLock);
  },
  /** Presses a link that opens a new window. False if the application doesn't handle that. */
  opensWindow: (targetUrl) => {
    const { hasOnOpenWindowEvent } = view().props;
    if (hasOnOpenWindowEvent) send('topOpenWindow', { targetUrl });
    return Boolean(hasOnOpenWindowEvent);
  },
  /** Ends the page's process, as systems do when they need its memory. */
  crashes: () => send(android ? 'topRenderProcessGone' : 'topContentProcessDidTerminate', { didCrash: false }),
};
