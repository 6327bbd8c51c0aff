import { descending, get, hasWords, page, remove } from '../data/helpers';
import type { VideoRow } from '../data/home';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

/** Newest first, unless another order is asked for. */
const comparators: Record<string, (one: VideoRow, other: VideoRow) => number> = {
  newest: descending((video) => video.registDt),
  favorite: descending((video) => video.rdCnt),
  alphabet: (one, other) => one.sj.localeCompare(other.sj, 'ko', { numeric: true }),
};

const findVideo = (tubeNo: unknown) => get(db.videos, 'tubeNo', tubeNo, '존재하지 않는 영상입니다.');

const videoRecord = ({ tubeNo, sj, dc, fileUrl, thumbUrl, revivTime, tubeTy }: VideoRow) => ({
  tubeNo,
  sj,
  dc,
  fileUrl,
  thumbUrl,
  revivTime,
  tubeTy,
});

/** The videos of a playlist request, each once. */
function readTubeNos(input: Input) {
  const tubeNos = [...new Set(input.texts('tubeNo'))].map((tubeNo) => findVideo(tubeNo).tubeNo);
  return tubeNos.length ? tubeNos : refuse();
}

export const tube = {
  'GET /v1/tube/main': () => ({
    ctgryList: db.videoCategories.map(({ codeId, codeNm }) => ({ codeId, codeNm })),
    tubeList: db.videoCategories
      .filter((category) => category.codeId !== 'SEMSTR')
      .map(({ codeId, codeNm, cards }) => ({
        codeId,
        codeNm,
        ...(cards && { tubeList: cards.map((tubeNo) => videoRecord(findVideo(tubeNo))) }),
      })),
  }),
  'GET /v1/tube/ctgry': ({ input }) => {
    const wanted = { ctgryCode: input.text('ctgryCode'), semstr: input.text('semstr'), yearSet: input.text('yearSet') };
    const found = db.videos.filter(
      (one) =>
        (!wanted.ctgryCode || one.ctgryCode === wanted.ctgryCode) &&
        (!wanted.semstr || one.semstr === wanted.semstr) &&
        (!wanted.yearSet || one.yearSet === wanted.yearSet) &&
        hasWords(input.text('searchKeyword'), one.sj),
    );
    const order = input.text('sort');
    found.sort(Object.hasOwn(comparators, order) ? comparators[order] : comparators.newest);
    return { tubeList: { ...page(input, found, videoRecord), total: found.length } };
  },
  'GET /v1/tube/detail': ({ input }) => videoRecord(findVideo(input.need('tubeNo'))),
  'GET /v1/tube/rdcnt': ({ input }) => {
    findVideo(input.need('tubeNo')).rdCnt += 1;
    return true;
  },
  'POST /v1/common/comm/auto-word': ({ input }) => {
    const word = input.text('srchWrd').trim();
    const titles = db.videos.map(({ sj }) => sj).filter((sj) => word && hasWords(word, sj));
    return [...new Set(titles)].slice(0, 10);
  },

  // The playlist, in the order in which its videos were added.
  'GET /v1/tube/pick-list': ({ member }) =>
    db.videoPicks.filter((pick) => pick.mberNo === member.mberNo).map(({ tubeNo }) => videoRecord(findVideo(tubeNo))),
  'POST /v1/tube/pick-set': ({ input, member }) => {
    const isKept = (tubeNo: number) =>
      db.videoPicks.some((pick) => pick.mberNo === member.mberNo && pick.tubeNo === tubeNo);
    const added = readTubeNos(input).filter((tubeNo) => !isKept(tubeNo));
    db.videoPicks.push(...added.map((tubeNo) => ({ mberNo: member.mberNo, tubeNo })));
    return added.length > 0;
  },
  'POST /v1/tube/pick-del': ({ input, member }) => {
    const tubeNos = readTubeNos(input);
    const before = db.videoPicks.length;
    remove(db.videoPicks, (pick) => pick.mberNo === member.mberNo && tubeNos.includes(pick.tubeNo));
    return db.videoPicks.length < before;
  },
} satisfies Partial<Routes>;
