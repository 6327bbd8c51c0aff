// Web views: what their pages do, and what the system does to them.
import { android, phone } from './engine.js';
import { deliver, visible } from './tree.js';

const view = () => {
  const found = visible().findLast(({ name }) => name === 'RNCWebView');
  if (!found) throw new Error('no web page is shown');
  return found;
};
const tell = (type, event) => deliver(view(), type, event);

let asked = 0;
const decisions = new Map();
export const webViewModule = {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier: (loads, lock) => void decisions.set(lock, loads),
};

phone.page = {
  /** What the application has it load. */
  source: () => JSON.stringify(view().props.newSource),
  shows: (url) => {
    tell('topLoadingStart', { url, loading: true });
    tell('topLoadingFinish', { url, loading: false });
  },
  posts: (data) => tell('topMessage', { data }),
  /** A pressed link; true when the page goes there. */
  follows: (url) => {
    asked += 1;
    tell('topShouldStartLoadWithRequest', { url, lockIdentifier: asked, ...(!android && { isTopFrame: true }) });
    return decisions.get(asked);
  },
  /** A link into a new window; false when nobody takes it. */
  opensWindow: (targetUrl) => {
    const { hasOnOpenWindowEvent } = view().props;
    if (hasOnOpenWindowEvent) tell('topOpenWindow', { targetUrl });
    return Boolean(hasOnOpenWindowEvent);
  },
  /** The system needs its memory. */
  isTakenAway: () => tell(android ? 'topRenderProcessGone' : 'topContentProcessDidTerminate', { didCrash: false }),
};
