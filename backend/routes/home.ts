/*
 * Answers the calls of the home tab: interests, unpaid fees, notices, events, votes and missions.
 * Reading calls derive what is not stored, such as the step of an event or whether a mission is
 * complete, from the rows and today's date at each request. Writing calls check all their input
 * first and change a table or the member last, so a refusal leaves nothing half saved. Lists that
 * get sorted are copies, because the order of the tables serves as the default order elsewhere.
 */
import { countMissionStep } from '../data/changes';
import { enrolmentsOf, relatedRecords, unpaidEnrolments } from '../data/computed/enrolments';
import { isCancelled } from '../data/computed/classes';
import { childrenOf, codesOf } from '../data/computed/people';
import { birthDate, descending, flag, get, now, page, sameId } from '../data/helpers';
import type { EventRow, NoticeRow } from '../data/home';
import { db } from '../data/tables';
import { refuse } from '../errors';

import type { Routes } from './route';

/**
 * An event with winners counts as WIN whatever its dates are.
 */
const stepOf = ({ winAt, edate }: EventRow) => {
  if (winAt === 'Y') return 'WIN';
  // Comparing as text works because year, month and day have fixed widths and stand in that order.
  // The last day still counts: an event with `edate` 2024.05.10 is ING on that day and DONE on
  // 2024.05.11.
  return edate < now('yyyy.MM.dd') ? 'DONE' : 'ING';
};

/**
 * The fields of a list entry. The content, `eventCn`, is left out here and added by the detail
 * call.
 */
const eventRecord = ({ eventNo, eventSj, sdate, edate, imageUrl, headline, fontCl }: EventRow) => ({
  eventNo,
  eventSj,
  sdate,
  edate,
  imageUrl,
  headline,
  fontCl,
});

/** Missions whose steps only the application knows: opening a video, looking at a place, sharing something. */
const reportedMissions = ['MISN02', 'MISN05', 'MISN08'];

/** Pinned ones first, then the newest. */
const noticeOrder = (notice: NoticeRow) => `${notice.upendExpsrAt}${notice.registDt}`;

/** The calls of the home tab, the events, the missions and the pick board. */
export const home = {
  'GET /v1/on/mber/intrst-check': ({ member }) => ({
    ...(member.intrstAddAt && { intrstAddAt: member.intrstAddAt }),
    stplatRvoList: db.terms
      .filter((term) => term.kind === 'interest')
      .map(({ agreeSj, agreeDc }) => ({ agreeSj, agreeDc })),
  }),
  'POST /v1/on/mber/intrst-add': ({ input, member }) => {
    // Refuses an invalid date before the member is touched.
    const brthdy = birthDate(input);
    const codes = codesOf('MBER_INTRST');
    // `get` refuses a code that is not in the list. `as const` keeps each answer a pair of code
    // and flag, which the check and `Object.fromEntries` below rely on.
    const answers = input
      .records('intrstSvoList')
      .map((answer) => [get(codes, 'codeId', answer.text('intrstCd')).codeId, answer.flag('agreeAt')] as const);
    if (!answers.some(([, agreeAt]) => agreeAt === 'Y')) refuse(400, '한 개 이상의 관심사를 선택해주세요.');
    // Replaces all earlier interests, so the request has to send the full set. `intrstAddAt` is
    // what makes `intrst-check` report them as saved.
    Object.assign(member, { brthdy, intrst: Object.fromEntries(answers), intrstAddAt: 'Y' });
    return true;
  },
  'GET /v1/tchaid/tchaid-nopay-at-get': ({ member }) =>
    unpaidEnrolments(member).map((enrolment) => {
      // `place` and `teacher` can be missing: the address then becomes blank, while the teacher's
      // name is left out altogether.
      const { classRow, schedule, place, teacher } = relatedRecords(enrolment);
      return {
        classNo: classRow.classNo,
        classNm: classRow.classNm,
        schdulNo: schedule.schdulNo,
        tchaidPc: classRow.tchaidPc,
        fullAdres: place?.fullAdres ?? '',
        ...(teacher && { instrctrNm: teacher.instrctrNm }),
        classDay: schedule.classDay,
        chldrnList: childrenOf(enrolment.chldrnNos, enrolment.chldrnRemark),
      };
    }),
  'GET /v1/my/my-regist-class-at': ({ member }) => enrolmentsOf(member).some((enrolment) => !isCancelled(enrolment)),

  'GET /v1/notice/get-list': ({ input }) =>
    page(
      input,
      [...db.notices].sort(descending(noticeOrder)),
      ({ noticeNo, noticeSj, registDt, dspyAt, upendExpsrAt, fileList }) => ({
        noticeNo,
        noticeSj,
        registDt,
        dspyAt,
        upendExpsrAt,
        fileAt: flag(!!fileList?.length),
      }),
    ),
  'GET /v1/notice/get-detail': ({ input }) => {
    const { noticeSj, registDt, noticeCn, fileList } = get(db.notices, 'noticeNo', input.need('noticeNo'));
    return { noticeSj, registDt, noticeCn, fileList };
  },

  'GET /v1/etc/event-list': ({ input }) => {
    const place = input.text('bcncId');
    // A blank `bcncId` means all places. The step has no such default, so a blank one finds no
    // event.
    const wanted = db.events.filter(
      (event) => stepOf(event) === input.text('eventStep') && (!place || event.bcncId === place),
    );
    return { eventList: page(input, wanted, eventRecord) };
  },
  'GET /v1/etc/event-detail': ({ input }) => {
    const event = get(db.events, 'eventNo', input.need('eventNo'), '존재하지 않는 이벤트입니다.');
    return { ...eventRecord(event), eventCn: event.eventCn };
  },
  'GET /v1/etc/yelu-pick': () => db.pickCards,
  'POST /v1/etc/event-vote-check': ({ input, member }) =>
    db.votes.some((vote) => vote.mberNo === member?.mberNo && sameId(vote.eventNo, input.text('eventNo'))),
  'POST /v1/etc/event-vote-save': ({ input, member }) => {
    // Taking the number from the event found gives it the type of the table, so the strict
    // comparison with stored votes below works whether the request sent text or a number.
    const { eventNo } = get(db.events, 'eventNo', input.need('eventNo'), '존재하지 않는 이벤트입니다.');
    const answer = input.integer('answer');
    // Both ends are allowed: 1 and 12 pass, 0 and 13 are refused.
    if (answer < 1 || answer > 12) refuse();
    // Keeps the rule of one vote per member and event, whatever the answer, so a vote can not be
    // changed later.
    if (db.votes.some((vote) => vote.mberNo === member.mberNo && vote.eventNo === eventNo)) {
      refuse(400, '이미 투표에 참여하셨습니다.');
    }
    db.votes.push({ mberNo: member.mberNo, eventNo, answer: String(answer) });
    return true;
  },

  'GET /v1/misn/result-list': ({ input, member }) => {
    // Builds new objects in a new array, so the sort below leaves `db.missions` in its order. A
    // member without a result for a mission has done 0 steps.
    const missions = db.missions.map((mission) => {
      const userIngCnt =
        db.missionResults.find((result) => result.mberNo === member.mberNo && result.misnId === mission.misnId)
          ?.userIngCnt ?? 0;
      // Complete as soon as the count reaches the standard: with a standard of 5, 4 steps give N,
      // and 5 or more give Y.
      return { ...mission, userIngCnt, userComptAt: flag(userIngCnt >= mission.comptStdrCnt) };
    });
    // Y sorts above N, so descending order puts the complete missions first.
    return input.text('sortAt') === 'Y' ? missions.sort(descending((mission) => mission.userComptAt)) : missions;
  },
  'POST /v1/misn/save': ({ input, member }) => {
    const misnId = input.text('misnId');
    // Refuses other missions, so the application can not report steps that it is not meant to
    // count.
    if (!reportedMissions.includes(misnId)) refuse();
    countMissionStep(member.mberNo, misnId);
    return true;
  },
} satisfies Partial<Routes>;
