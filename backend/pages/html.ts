/** Makes a text safe in HTML. All texts from outside have to go through it. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Makes a value safe in the script of a page. */
export const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const base = `
*{box-sizing:border-box;margin:0}
html{-webkit-text-size-adjust:100%;-webkit-tap-highlight-color:transparent}
body{min-height:100dvh;background:#f6f7f9;color:#1d2129;font:15px/1.5 Pretendard,'Noto Sans KR','Apple SD Gothic Neo',Roboto,Arial,sans-serif;word-break:keep-all}
[hidden]{display:none!important}`;

/** A whole page for a phone. Its address may contain the name of a buyer, so it sends no referrer. */
export const htmlPage = ({ title, style, body }: { title: string; style: string; body: string }) => `<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1,viewport-fit=cover">
<meta name="referrer" content="no-referrer">
<title>${escapeHtml(title)}</title>
<style>${base}${style}</style>
</head>
<body>${body}</body>
</html>`;
