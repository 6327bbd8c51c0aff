import { screenMessageOf } from '@/api/message';
import { askQuestion, showNotice } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';

/** Asks, deletes the review, and reports the result. `remove` resolves to an empty value if nothing was deleted. */
export async function deleteReview(remove: () => Promise<unknown>) {
  const question = '작성하신 리뷰를 삭제하시겠습니까? 삭제할 경우 재작성이 불가합니다.';
  if (!(await askQuestion(question, { yes: '삭제' }))) return;
  let failure: unknown;
  const done = await whileBusy(remove()).catch((reason: unknown) => void (failure = reason));
  await showNotice(done ? '삭제되었습니다.' : screenMessageOf(failure, '리뷰 삭제에 실패하였습니다.'));
}
