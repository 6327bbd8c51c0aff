/*
 * Follows a member through paying and cancelling fees, moving a paid fee to another class and
 * applying for a souvenir. Each walk opens the application signed in, goes through the screens and
 * then looks for the result in the history or list where she would find it. On the way the walks
 * also send too early, press twice or change a choice, and check that a message, a single call or
 * a fresh start follows.
 */
import { strictEqual as equal } from 'node:assert';

import { chooseNext, openOrder, openTransfer, searchCentres } from './fees';
import {
  becomes,
  dismiss,
  draws,
  endPayment,
  field,
  open,
  pause,
  press,
  pressAgain,
  pressTwice,
  say,
  tap,
  text,
} from './steps';
import { walk } from './walk';

walk('a fee is paid, and another one cancelled', async ({ page, address, calls }) => {
  await open(page, address, { member: 'parent', at: '/MyTeachingAisOrder' });
  await openOrder(page, 'T3001');
  await press(page, '35,000원 결제하기');
  // The first press comes without the consent and must end in this message instead of a payment.
  await dismiss(page, '주문 내용을 확인하고 결제에 동의해주세요.');
  await tap(page, page.getByRole('checkbox', { name: '주문 내용을 확인하였으며, 결제에 동의합니다.' }));
  await pressAgain(page, '35,000원 결제하기');
  await endPayment(page, '결제 중단');
  await dismiss(page, '결제에 실패하였습니다.');
  await pressAgain(page, '35,000원 결제하기'); // the consent still stands
  await endPayment(page, '결제 승인');
  await say(page, '정상적으로 완료되었습니다.');
  await say(page, '주문번호 : T3001');
  await draws(page, 600); // she reads that
  await page.goBack();
  await text(page, '최근 3개월').waitFor();
  // The paid order now offers its cancellation. Id and label have to stand in the name of one
  // button, so another order's label does not count.
  await page.getByRole('button', { name: /T3001.*결제 취소 접수/ }).waitFor();

  await openOrder(page, 'T3005');
  await press(page, '접수 신청');
  await say(page, '취소 사유를 선택해주세요.');
  await tap(page, page.getByRole('radio', { name: '직접 입력' }));
  await field(page, '취소 사유를 입력해주세요.').fill('이사 가요');
  await pause(page);
  await pressTwice(page, '접수 신청');
  await say(page, '취소 요청이 접수되었습니다.');
  // Two quick presses must lead to a single request; a second one would file the cancellation
  // twice.
  equal((await calls('my-tchaid-order-cancl')).length, 1);
  await openOrder(page, 'T3005');
  await say(page, '결제 취소 접수 확인 중');
  await say(page, '이사 가요');
});

walk('a paid fee moves to another class', async ({ page, address }) => {
  await open(page, address, { member: 'parent', at: '/MyClassInfo' });
  await openTransfer(page);
  await say(page, '옐루챔프 2단계');
  // Sent with nothing chosen, the form must name what is missing first.
  await press(page, '접수 신청');
  await say(page, '변경할 센터를 선택해주세요.');

  await searchCentres(page);
  await say(page, '교구수업없음');
  await press(page, /^관악 문화센터 /);
  // Weekday, time and teacher are chosen in this order, since each step fills the next box that is
  // still empty.
  await chooseNext(page, '월요일');
  await chooseNext(page, '14:00');
  await chooseNext(page, '하늘쌤');
  await pressAgain(page, '검색'); // everything begins anew, with the same word too
  // Waits until the old choices are gone. Otherwise the next press could still meet the result of
  // the first search.
  await text(page, '요일 선택').waitFor({ state: 'detached' });
  await press(page, /^관악 문화센터 /);
  // Another day and time than in the first round, so leftovers of that round would not fit.
  await chooseNext(page, '수요일');
  await chooseNext(page, '10:00');
  await chooseNext(page, '하늘쌤');
  await pressAgain(page, '접수 신청');
  await pressTwice(page, '확인');
  await say(page, '접수가 완료되었습니다.');
  await tap(page, page.getByRole('button', { name: '교구비 이관 신청 내역 확인 중' }).first());
  await say(page, '변경후 수업 정보');
  await say(page, '신청 내역 확인 중');
});

walk('a souvenir is applied for, and seen in its list', async ({ page, address, control, calls }) => {
  await open(page, address, { member: 'parent', at: '/MyYelu' });
  await tap(page, text(page, '4학기/8학기 기념품 신청'));
  await tap(page, page.getByRole('checkbox', { name: '내용을 확인했습니다.' }));
  await tap(page, page.getByRole('radio', { name: '8학기: 옐루옐루 메달' }));
  await tap(page, page.getByRole('radio', { name: /김하준/ }));
  await tap(page, page.getByRole('radio', { name: /옐루챔프 1단계/ }));
  // The answer for the child chosen before comes last.
  const answered = async () => (await calls('my-recent-class-info')).length;
  // Counted before the two changes of child, so the calls that opening the form has caused do not
  // matter: from 1, the walk waits for 3.
  const before = await answered();
  // Holds the answer for 김서아, who is chosen next, while the one for 김하준 passes. The release then
  // brings the outdated answer last, and it must not replace the classes of the child now chosen.
  await control('next', { path: '/v1/mypage/my-recent-class-info', held: true });
  await tap(page, page.getByRole('radio', { name: /김서아/ }));
  await tap(page, page.getByRole('radio', { name: /김하준/ }));
  await control('release');
  await becomes(answered, before + 2);
  await draws(page, 300);
  // Can be chosen only if the list still belongs to 김하준 after the late answer has had time to be
  // drawn.
  await tap(page, page.getByRole('radio', { name: /옐루챔프 1단계/ }));
  await press(page, '수료증 신청');
  await say(page, '8학기 : 옐루옐루 메달');
  await press(page, '확인');
  await say(page, '신청이 완료되었습니다.');
  await tap(page, text(page, '4학기/8학기 기념품 신청'));
  await tap(page, page.getByRole('tab', { name: '기념품 신청 이력' }));
  await say(page, '8학기 : 옐루옐루 메달');
});
