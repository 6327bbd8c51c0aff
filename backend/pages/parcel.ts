import { Hono } from 'hono';

import { htmlPage } from './html';

const steps = ['상품을 준비했어요', '택배사에 맡겼어요', '우리 동네로 오고 있어요', '문 앞에 도착해요'];
const reached = 2;

const style = `
main{max-width:480px;min-height:100dvh;margin:0 auto;padding:28px 24px;background:#fff}
h1{font-size:20px}p{margin:4px 0 28px;color:#6b7280}
ol{list-style:none;padding:0}
li{position:relative;padding:0 0 32px 32px;color:#6b7280}
li::before{content:'';position:absolute;left:4px;top:5px;width:12px;height:12px;border-radius:50%;background:#d9dce3}
li:not(:last-child)::after{content:'';position:absolute;left:9px;top:21px;bottom:-1px;width:2px;background:#e8eaef}
li.past{color:#1d2129}li.past::before,li.past::after{background:#4c75ff!important}
li.now{color:#1d2129;font-weight:600}li.now::before{background:#4c75ff;box-shadow:0 0 0 5px #dfe7ff}`;

/** Stands in for the courier's own page. */
export const parcel = new Hono().get('/', (c) => {
  const list = steps.map((step, i) => `<li class="${i < reached ? 'past' : i === reached ? 'now' : ''}">${step}</li>`);
  const body = `<main><h1>배송 조회</h1><p>오늘 저녁까지 도착할 예정이에요.</p><ol>${list.join('')}</ol></main>`;
  return c.html(htmlPage({ title: '배송 조회', style, body }));
});
