export type PageOptions = {
  /** The page's zoom. */
  viewPort?: number;
  /** The greatest width of a picture, as a share of the page's. */
  imageFullSizeRatio?: number;
};

const styles = `
html, body { margin: 0; padding: 0; }
body { display: flow-root; width: 100%; overflow: hidden; overflow-wrap: break-word; color: #111;
  font: 14px/1.6 -apple-system, 'Noto Sans KR', sans-serif; -webkit-text-size-adjust: 100%; }
img { height: auto; }
iframe, video { max-width: 100%; }
div { height: auto !important; }
table { width: 100% !important; transform: none !important; }`;

/**
 * Runs inside the page: reports its height once, when all pictures have loaded, and every pressed link. The content may
 * have scripts of its own, which must not open anything without a press: they never learn the key.
 */
const script = (viewPort: number, imageFullSizeRatio: number, key: string) => `(function () {
  var key = '${key}';
  document.currentScript.remove();
  var stringify = JSON.stringify;
  var bridge = window.ReactNativeWebView;
  var post = bridge ? bridge.postMessage.bind(bridge) : function () {};
  function pictures(change) { Array.prototype.forEach.call(document.images, change); }

  document.addEventListener('click', function (event) {
    var link = event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    if (!event.isTrusted) return;
    // The application decodes every message twice; a "%" of an address has to survive that.
    var address = stringify(String(link.href)).replace(/%/g, '%2525');
    post('{"key":"' + key + '","linkTo":' + address + '}');
  }, true);
  document.addEventListener('DOMContentLoaded', function () {
    pictures(function (picture) { picture.loading = 'eager'; }); // the page is too low at first to have them seen
  });

  function shrink(picture) {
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
  function loading(picture) { return !picture.complete; }
  function measure() {
    // A picture that was lazy at first doesn't hold back the load event.
    var late = Array.prototype.some.call(document.images, loading);
    if (late || !(document.body.getBoundingClientRect().width * ${viewPort} > 0)) return setTimeout(measure, 100);
    pictures(shrink);
    post(stringify({ contentHeight: document.body.getBoundingClientRect().height * ${viewPort} }));
  }
  window.addEventListener('load', measure);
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
