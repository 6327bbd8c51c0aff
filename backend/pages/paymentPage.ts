import { escapeHtml, htmlPage, literal } from './html';

export type PaymentOrder = {
  goodsName: string;
  buyerName: string;
  amount: number;
  /** Absolute, since the page may be shown in a frame without an address of its own. */
  addresses: { approve: string; stop: string; error: string };
  /** The page sends these with the approval. */
  ids: { tmprNo: string; orderId: string; orderTy: string; amt: string };
};

const lock =
  '<svg width="14" height="16" viewBox="0 0 14 16" aria-hidden="true"><rect x="1" y="6.5" width="12" height="8.5" rx="2.5" fill="currentColor"/><path d="M4 7V4.5a3 3 0 0 1 6 0V7" fill="none" stroke="currentColor" stroke-width="1.7"/></svg>';

const cards = [
  ['하늘카드', '#6f9bff', '#4c75ff'],
  ['바다카드', '#5cc8c4', '#2f9fae'],
  ['노을카드', '#ffb08a', '#f47c6c'],
  ['숲속카드', '#93cf8e', '#4f9f6b'],
] as const;

const cardChoice = ([name, light, dark]: (typeof cards)[number], i: number) => `
<label class="card"><input type="radio" name="card" value="${name}"${i ? '' : ' checked'}>
<span class="face" style="background:linear-gradient(135deg,${light},${dark})"><i></i></span><span>${name}</span></label>`;

const style = `
main{max-width:480px;min-height:100dvh;margin:0 auto;display:flex;flex-direction:column;background:#fff}
header{display:flex;align-items:center;gap:6px;padding:14px 20px;color:#4c75ff;font-size:13px;font-weight:600;border-bottom:1px solid #f0f1f4}
header span{margin-left:auto;color:#6b7280;font-weight:400}
section{padding:24px 20px}
section+section{border-top:8px solid #f6f7f9}
h1{font-size:15px;font-weight:500;color:#4b5563;overflow-wrap:anywhere}
h2{font-size:15px;font-weight:600;margin-bottom:14px}
.amount{font-size:32px;line-height:1.3;font-weight:700;letter-spacing:-.5px;font-variant-numeric:tabular-nums}
.amount small{font-size:20px;font-weight:600;margin-left:2px}
dl{display:grid;grid-template-columns:72px 1fr;gap:8px;margin-top:18px;font-size:14px}
dt{color:#6b7280}dd{text-align:right;overflow-wrap:anywhere}
.cards{display:grid;grid-template-columns:1fr 1fr;gap:10px}
.card{position:relative;display:flex;align-items:center;gap:10px;height:60px;padding:0 14px;border-radius:12px;box-shadow:inset 0 0 0 1px #e3e5ea;cursor:pointer;transition:box-shadow .15s}
.card input{position:absolute;opacity:0}
.card:has(:checked){box-shadow:inset 0 0 0 2px #4c75ff;font-weight:600}
.card:has(:focus-visible){outline:3px solid #c9d6ff}
.face{flex:none;width:34px;height:22px;border-radius:4px;padding:5px}
.face i{display:block;width:7px;height:6px;border-radius:1.5px;background:#ffffffb3}
.app{display:flex;align-items:center;justify-content:space-between;min-height:48px;margin-top:8px;color:#4b5563;font-size:14px;text-decoration:none}
.app::after{content:'';width:7px;height:7px;margin-right:4px;border:solid #9ca3af;border-width:1.5px 1.5px 0 0;transform:rotate(45deg)}
.note{color:#6b7280;font-size:13px}
footer{position:sticky;bottom:0;margin-top:auto;padding:12px 20px calc(16px + env(safe-area-inset-bottom));background:#fff;border-top:1px solid #f0f1f4}
.trouble{margin-bottom:10px;color:#d63a26;font-size:14px;text-align:center}
button{width:100%;height:48px;border:0;border-radius:12px;font:inherit;color:#4b5563;background:#f3f4f6;cursor:pointer;touch-action:manipulation;transition:transform .1s,opacity .15s}
button:active{transform:scale(.98)}
button:focus-visible{outline:3px solid #c9d6ff}
button:disabled{opacity:.45;cursor:default;transform:none}
#approve{height:56px;font-size:17px;font-weight:600;color:#fff;background:#4c75ff}
#approve[aria-busy=true]{opacity:1}
#approve[aria-busy=true]::after{content:'';display:inline-block;width:16px;height:16px;margin-left:10px;vertical-align:-4px;border:2px solid #ffffff66;border-top-color:#fff;border-radius:50%;animation:turn .8s linear infinite}
.others{display:grid;grid-template-columns:1fr 1fr;gap:10px;margin-top:10px}
@keyframes turn{to{transform:rotate(1turn)}}
`;

/** The page sends its messages through the web view on phones, and to the parent window in browsers. */
const script = ({ addresses, ids }: PaymentOrder) => `
const addresses = ${literal(addresses)};
const buttons = [...document.querySelectorAll('button')];
const approve = document.getElementById('approve');
const trouble = document.querySelector('.trouble');
const app = document.querySelector('.app');

// Replaces this page in the history, so that going back never returns to it.
const leave = (address) => location.replace(address);
const tell = (text) =>
  window.ReactNativeWebView ? window.ReactNativeWebView.postMessage(text) : window.parent.postMessage(text, '*');
const setBusy = (isBusy) => {
  approve.setAttribute('aria-busy', isBusy);
  for (const button of buttons) button.disabled = isBusy;
};

approve.onclick = async () => {
  setBusy(true);
  trouble.hidden = true;
  try {
    const answer = await fetch(addresses.approve, { method: 'POST', body: ${literal(JSON.stringify(ids))} });
    if (!answer.ok) return leave(addresses.error);
    const { orderId } = (await answer.json()).body;
    tell(encodeURIComponent(JSON.stringify({ orderId })));
  } catch {
    // The same order is never charged twice, so trying again is safe.
    setBusy(false);
    trouble.hidden = false;
  }
};
document.getElementById('stop').onclick = () => leave(addresses.stop);
document.getElementById('error').onclick = () => leave(addresses.error);

const name = () => document.querySelector('[name=card]:checked').value;
document.querySelector('.cards').onchange = () => (app.textContent = name() + ' 앱으로 결제');
app.onclick = (event) => {
  if (window.ReactNativeWebView) return;
  event.preventDefault();
  app.textContent = name() + ' 앱은 휴대폰에서 열 수 있어요';
};`;

export const paymentPage = (order: PaymentOrder) =>
  htmlPage({
    title: '안전결제',
    style,
    body: `<main>
<header>${lock}안전결제<span>옐루옐루</span></header>
<section>
<h1>${escapeHtml(order.goodsName)}</h1>
<p class="amount">${order.amount.toLocaleString('ko-KR')}<small>원</small></p>
<dl><dt>구매자</dt><dd>${escapeHtml(order.buyerName) || '-'}</dd><dt>주문번호</dt><dd>${escapeHtml(order.ids.orderId)}</dd><dt>할부</dt><dd>일시불</dd></dl>
</section>
<section>
<h2>결제할 카드</h2>
<div class="cards">${cards.map(cardChoice).join('')}</div>
<a class="app" href="yelucard://pay?orderId=${encodeURIComponent(order.ids.orderId)}">${cards[0][0]} 앱으로 결제</a>
<p class="note">연습용 결제창이에요. 카드에서 돈이 빠져나가지 않아요.</p>
</section>
<footer>
<p class="trouble" role="alert" hidden>연결이 끊겼어요. 다시 눌러 주세요.</p>
<button id="approve" type="button">결제 승인</button>
<div class="others"><button id="stop" type="button">결제 중단</button><button id="error" type="button">결제 오류</button></div>
</footer>
</main>
<script>${script(order)}</script>`,
  });

/**
 * The page after a stopped or failed payment. The application can't read the address of a frame, so the page sends it.
 */
export const outcomePage = (title: string, text: string, address: string) =>
  htmlPage({
    title,
    style: `body{display:grid;place-content:center;gap:8px;padding:24px;text-align:center;background:#fff}h1{font-size:20px}p{color:#6b7280}`,
    body: `<h1>${escapeHtml(title)}</h1><p>${escapeHtml(text)}</p>
<script>if (!window.ReactNativeWebView) window.parent.postMessage(${literal(address)}, '*');</script>`,
  });
