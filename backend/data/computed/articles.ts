import type { ArticleRow } from '../community';
import { find, flag } from '../helpers';
import type { MemberRow } from '../members';
import { db } from '../tables';

import { codeName } from './people';

export const isBlocked = (member: MemberRow | undefined, article: ArticleRow) =>
  db.blocks.some((block) => block.mberNo === member?.mberNo && block.trgetMberNo === article.mberNo);

const answersTo = (article: ArticleRow) => db.articles.filter((answer) => answer.upperBbsNo === article.bbsNo);

/** Comments and replies that are neither deleted nor blinded. */
function answerCount(article: ArticleRow): number {
  return answersTo(article).reduce(
    (sum, answer) => sum + Number(answer.useAt === 'Y' && answer.dspyAt === 'Y') + answerCount(answer),
    0,
  );
}

/** An article, comment or reply as the asking member sees it. */
export function articleRecord({ bbsManageNo, bbsTy, ...article }: ArticleRow, member?: MemberRow) {
  const author = find(db.members, 'mberNo', article.mberNo);
  const place = find(db.places, 'bcncNo', article.bcncNo);
  const teacher = find(db.teachers, 'instrctrNo', article.instrctrNo);
  const fans = db.likes.filter((like) => like.board === article.board && like.bbsNo === article.bbsNo);
  return {
    ...article,
    ...(article.board === 'W'
      ? { bbsManageNo, bbsManageNm: codeName('BBS_CTGRY', bbsManageNo) }
      : { bbsTy, bbsManageNm: codeName('BBS_TY', bbsTy) }),
    registId: String(article.mberNo),
    mberNcnm: author?.mberNcnm,
    mberTy: author?.mberTy ?? '',
    ...(place && { bcncNm: place.bcncNm }),
    ...(teacher && { instrctrNm: teacher.instrctrNm, instrctrNcnm: teacher.instrctrNcnm }),
    // What a blocked author wrote counts as blinded.
    dspyAt: flag(article.dspyAt === 'Y' && !isBlocked(member, article)),
    likeAt: flag(fans.some((like) => like.mberNo === member?.mberNo)),
    likeCnt: fans.length,
    answerCnt: answerCount(article),
  };
}

/** The article, then its comments, each followed by its replies, the oldest first; none of blocked authors. */
export function thread(article: ArticleRow, member?: MemberRow): ArticleRow[] {
  const answers = answersTo(article)
    .filter((answer) => !isBlocked(member, answer))
    .sort((one, other) => one.registDt.localeCompare(other.registDt) || one.bbsNo - other.bbsNo);
  return [article, ...answers.flatMap((answer) => thread(answer, member))];
}
