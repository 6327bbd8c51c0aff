export type PageOptions = {
  /** The page's zoom. */
  viewPort?: number;
  /** The greatest width of a picture, as a share of the page's. */
  imageFullSizeRatio?: number;
};

const styles = `
html, body { margin: 0; padding: 0; }
body { display: flow-root; width: 100%; overflow: hidden; word-break: keep-all; overflow-wrap: break-word; color: #111;
  font: 14px/1.6 -apple-system, 'Noto Sans KR', sans-serif; -webkit-text-size-adjust: 100%; }
a { color: #4c75ff; }
img { height: auto; }
img:not([data-shrunk]) { max-width: 100%; }
iframe, video { max-width: 100%; }
div { height: auto !important; }
table { width: 100% !important; transform: none !important; }`;

/**
 * Runs inside the page: reports its height as soon as the text stands and whenever it changes, as pictures come, and
 * every pressed link. The content may have scripts of its own, which must not open anything without a press: they never
 * learn the key.
 */
const script = (viewPort: number, imageFullSizeRatio: number, key: string) => `(function () {
  var key = '${key}';
  document.currentScript.remove();
  var stringify = JSON.stringify;
  var bridge = window.ReactNativeWebView;
  var post = bridge ? bridge.postMessage.bind(bridge) : function () {};

  document.addEventListener('click', function (event) {
    var link = event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    if (!event.isTrusted) return;
    // The application decodes every message twice; a "%" of an address has to survive that.
    var address = stringify(String(link.href)).replace(/%/g, '%2525');
    post('{"key":"' + key + '","linkTo":' + address + '}');
  }, true);

  function shrink(picture) {
    picture.dataset.shrunk = '';
    var shown = getComputedStyle(picture);
    var width = picture.width || parseFloat(shown.width) || picture.naturalWidth;
    var height = picture.height || parseFloat(shown.height) || picture.naturalHeight;
    var most = document.body.getBoundingClientRect().width * ${viewPort} * ${imageFullSizeRatio};
    if (width > most) {
      height = Math.round(height * (most / width));
      picture.style.width = most + 'px';
      picture.style.height = height + 'px';
      picture.setAttribute('width', most);
      picture.setAttribute('height', height);
    }
    var set = picture.width;
    picture.style.maxWidth = '100%'; // an indented block is narrower than the page
    if (picture.width < set) picture.style.height = 'auto';
  }

  /** Words stay whole in their columns, unless the last column would leave the page. */
  function fit(table) {
    if (table.offsetWidth > table.parentElement.clientWidth) table.style.overflowWrap = 'anywhere';
  }

  var told, again, windowWidth = innerWidth;
  function height() { return document.body.getBoundingClientRect().height * ${viewPort}; }
  function pictures(change) { Array.prototype.forEach.call(document.images, change); }
  function measure() {
    clearTimeout(again);
    if (!(document.body.getBoundingClientRect().width > 0)) return void (again = setTimeout(measure, 100));
    pictures(function (picture) { if (picture.complete && !('shrunk' in picture.dataset)) shrink(picture); });
    Array.prototype.forEach.call(document.getElementsByTagName('table'), fit);
    if (height() === told) return;
    told = height();
    post(stringify({ contentHeight: told }));
  }
  function measureAnew() {
    told = undefined;
    measure();
  }
  document.addEventListener('DOMContentLoaded', function () {
    // Not sooner: the first to arrive, if only these styles, would have half a text measured.
    document.addEventListener('load', measureAnew, true);
    document.addEventListener('error', measureAnew, true);
    // The page is too low at first to have lazy ones seen.
    pictures(function (picture) { picture.loading = 'eager'; });
    measure();
    new ResizeObserver(measure).observe(document.body); // a large picture takes its room long before it has loaded
  });
  // The window gets the told height: what is as high as the window would make both grow without end.
  window.addEventListener('resize', function () {
    if (innerWidth === windowWidth) told = height();
    windowWidth = innerWidth;
  });
})();`;

/** A page of its own around HTML of the server; `key` comes back with every pressed link. */
export function contentPage(content: string, key: string, { viewPort = 1, imageFullSizeRatio = 0.5 }: PageOptions) {
  const zoom = ['initial', 'minimum', 'maximum'].map((which) => `${which}-scale=${viewPort}`).join(', ');
  return `<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, ${zoom}, user-scalable=no, viewport-fit=cover">
<style>${styles}</style>
<script>${script(viewPort, imageFullSizeRatio, key)}</script>
</head>
<body>${content}
</body>
</html>`;
}
