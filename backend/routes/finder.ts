/*
 * Searches places and teachers, shows their details and reviews, and saves hearts. A search reads
 * an optional position, filters the places and sorts them by distance; the teacher search starts
 * from that same list, so teachers come in the order of their nearest matching place. Only saving
 * a heart changes a table, and the detail views then show it in their flag and count. Detail views
 * also work without a member.
 */
import { classReviewsBy } from '../data/computed/enrolments';
import { codeName, isPicked, pickCount, teacherRecord } from '../data/computed/people';
import { find, flag, get, hasWords, page, remove, sameId } from '../data/helpers';
import type { PickRow } from '../data/home';
import type { MemberRow } from '../data/members';
import type { PlaceRow, TeacherRow } from '../data/places';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

type Position = { la: number; lo: number };

/** The position from which distances are measured. Clients send it in one of two pairs of fields. */
function positionOf(input: Input): Position | undefined {
  // `latitude` and `longitude` win if both are sent; otherwise `la` and `lo` are tried. Half a
  // pair gives no position at all.
  const [la, lo] = input.text('latitude') && input.text('longitude') ? ['latitude', 'longitude'] : ['la', 'lo'];
  return input.text(la) && input.text(lo) ? { la: input.decimal(la), lo: input.decimal(lo) } : undefined;
}

/**
 * Treats the surface as flat, which is close enough for short distances. Degrees of longitude get
 * narrower away from the equator, so their difference is scaled by the cosine of the middle
 * latitude. 6371 is the radius of the Earth in kilometres, so 0.01 degrees of latitude make about
 * 1.11 km, and 0.01 degrees of longitude at latitude 37.5 about 0.88 km.
 */
function kilometres(from: Position, to: Position) {
  const radians = Math.PI / 180;
  const x = (to.lo - from.lo) * Math.cos(((from.la + to.la) / 2) * radians);
  return 6371 * radians * Math.hypot(x, to.la - from.la);
}

/**
 * The client may send a place back as the position of its next search. So it has no nested values, and no fields that
 * the search uses as filters.
 */
const placeCard = (place: PlaceRow, from?: Position) => ({
  bcncNo: place.bcncNo,
  bcncNm: place.bcncNm,
  adres1: place.adres1,
  fullAdres: place.fullAdres,
  distanceCnvr: from ? `${kilometres(from, place).toFixed(1)}km` : '',
  freeExprnAt: place.freeExprnAt,
  resveAt: place.resveAt,
  beffatResveAt: place.beffatResveAt,
  la: place.la,
  lo: place.lo,
});

/**
 * Sorts a copy, because the caller may pass an array it still needs in its own order. Without a
 * position the order stays as it was.
 */
const nearestFirst = (from: Position | undefined, places: PlaceRow[]) =>
  from ? [...places].sort((one, other) => kilometres(from, one) - kilometres(from, other)) : places;

const reservationFlags: Record<string, 'resveAt' | 'beffatResveAt' | 'freeExprnAt'> = {
  RS01: 'resveAt',
  RS02: 'beffatResveAt',
  RS03: 'freeExprnAt',
};

/** The places that match all filters except the search word: within 3 km of the position, or anywhere. */
function searchPlaces(input: Input, from?: Position) {
  const kinds = input.texts('placeTy');
  // A `resveTy` that is not in the table gives `undefined`, which switches this filter off.
  const wanted = reservationFlags[input.text('resveTy')];
  // An `S` search drops the distance limit, but its position is still used for sorting and for the
  // distances shown.
  const around = input.text('srchTy') !== 'S' && from;
  // The area code matches as a prefix, so `41` also finds places in `41280`. The limit compares
  // unrounded distances: a place 3.04 km away would be shown as `3.0km`, but is left out.
  const found = db.places.filter(
    (place) =>
      (!kinds.length || kinds.includes(place.placeTy)) &&
      (!wanted || place[wanted] === 'Y') &&
      place.areaCode.startsWith(input.text('searchAreaCode')) &&
      (!around || kilometres(around, place) <= 3),
  );
  return nearestFirst(from, found);
}

function searchTeachers(input: Input) {
  const from = positionOf(input);
  // The search word is not applied to places here, as for teachers it may also match their own
  // names.
  const places = searchPlaces(input, from);
  // A position doesn't shut these teachers out of an `S` search, where it only sorts.
  const anywhere = !input.texts('placeTy').length && !input.text('resveTy') && (input.text('srchTy') === 'S' || !from);
  const found = places
    .flatMap((place) => db.teachers.filter((teacher) => teacher.bcncNos.includes(place.bcncNo)))
    // Teachers without a place only give classes at home, so they are left out if the search has a position or a filter
    // for places.
    .concat(
      anywhere
        ? db.teachers.filter(
            ({ bcncNos, areaCode = '' }) => !bcncNos.length && areaCode.startsWith(input.text('searchAreaCode')),
          )
        : [],
    );
  // A teacher with several matching places occurs once for each; the `Set` keeps the first, which
  // belongs to the nearest place if there is a position. The word may match the address of any of
  // her places, even one that the filters excluded.
  return [...new Set(found)].filter((teacher) =>
    hasWords(
      input.text('srchwrd'),
      teacher.instrctrNcnm,
      teacher.instrctrNm,
      ...teacher.bcncNos.map((bcncNo) => get(db.places, 'bcncNo', bcncNo).fullAdres),
    ),
  );
}

function teacherDetail(teacher: TeacherRow, member?: MemberRow) {
  return {
    ...teacherRecord(teacher),
    pickAt: flag(isPicked(member, 'T', teacher.instrctrNo)),
    yeluClassPlaceList: teacher.bcncNos.map((bcncNo) => {
      const { placeTy, bcncNm, adres1 } = get(db.places, 'bcncNo', bcncNo);
      return { expsrBplcTyNm: codeName('EXPSR_CODE', placeTy), bcncNm, adres1 };
    }),
  };
}

function placeDetail(place: PlaceRow, member?: MemberRow) {
  // These two fields are taken out because they are sent in another form: `categories` under a new
  // name, and `pickBase` as part of the count. A base of 40 and 2 saved hearts give a `pickCnt` of
  // 42.
  const { categories, pickBase, ...record } = place;
  return {
    ...record,
    latitude: place.la,
    longitude: place.lo,
    pickAt: flag(isPicked(member, 'B', place.bcncNo)),
    pickCnt: pickBase + pickCount('B', place.bcncNo),
    instrctrList: db.teachers.filter((teacher) => teacher.bcncNos.includes(place.bcncNo)).map(teacherRecord),
    classCategoryList: categories,
  };
}

/** Finds what a heart was put on, by its type. */
const findPicked: Record<PickRow['pickTy'], (id: string) => unknown> = {
  P: (id) => find(db.products, 'prductId', id),
  B: (id) => find(db.places, 'bcncNo', id),
  T: (id) => find(db.teachers, 'instrctrNo', id),
  C: (id) => find(db.classes, 'classNo', id),
};

export const finder = {
  'GET /v1/ylsearch/class-place-list': ({ input }) => {
    const from = positionOf(input);
    const found = searchPlaces(input, from).filter((place) =>
      hasWords(input.text('srchwrd'), place.bcncNm, place.fullAdres),
    );
    // The total counts all matches, not just those on the page.
    return { ...page(input, found, (place) => placeCard(place, from)), classPlaceTotal: found.length };
  },
  'GET /v1/ylsearch/droper-list': ({ input }) => {
    const from = positionOf(input);
    const centres = db.places.filter((place) => place.bplcTy1 === 'BP05');
    // Unlike the place list, this has no distance limit and no pages.
    return nearestFirst(from, centres).map((place) => placeCard(place, from));
  },
  'GET /v1/ylsearch/instrctr-list': ({ input }) => {
    const found = searchTeachers(input);
    return { ...page(input, found, teacherRecord), classInstrctrTotal: found.length };
  },
  'GET /v1/ylsearch/class-place-detail': ({ input, member }) =>
    placeDetail(get(db.places, 'bcncNo', input.need('bcncNo')), member),
  'GET /v1/ylsearch/instrctr-detail': ({ input, member }) =>
    teacherDetail(get(db.teachers, 'instrctrNo', input.need('instrctrNo')), member),
  'GET /v1/ylsearch/class-detail': ({ input }) => {
    const classes = db.classes.filter(
      ({ bcncNo, ctgryNo }) => sameId(bcncNo, input.text('bcncNo')) && sameId(ctgryNo, input.text('ctgryNo')),
    );
    // Gives one entry for each slot, so a teacher with two slots in the category is listed twice.
    // A slot without a known teacher is left out.
    const instrctrList = classes.flatMap(({ classNo, curriculumAt }) =>
      db.schedules
        .filter((schedule) => schedule.classNo === classNo)
        .flatMap(({ instrctrNo, classDe, classBeginDe, classEndDe, classDay, beginTime, endTime = '' }) => {
          const teacher = find(db.teachers, 'instrctrNo', instrctrNo);
          // A class on a single day has `classDe`, others a period. Only one of the two forms is
          // sent, so clients can tell them apart by the fields.
          const days = classDe ? { classDe } : { classBeginDe, classEndDe };
          // Compares text, which works only for hours with two digits: `09:30` sorts before
          // `12:00`, but `9:30` would sort after it. Noon itself counts as afternoon.
          const classTmeNm = beginTime < '12:00' ? '오전' : '오후';
          const instrctrTime = { ...days, classDay, beginTime, endTime, classTmeNm };
          return teacher ? [{ ...teacherRecord(teacher), curriculumAt, instrctrTime }] : [];
        }),
    );
    return { instrctrList };
  },
  'POST /v1/ylsearch/my-bcnc-review-list': ({ input }) => {
    // The filter below skips a field that was not sent, so without this check a request with
    // neither would get all reviews. With both, a review has to match both.
    if (!input.has('bcncNo') && !input.has('instrctrNo')) refuse();
    const reviews = classReviewsBy(
      (review) =>
        (!input.has('bcncNo') || sameId(review.bcncNo, input.text('bcncNo'))) &&
        (!input.has('instrctrNo') || sameId(review.instrctrNo, input.text('instrctrNo'))),
    );
    // `resveId` and `useAt` are named only to keep them out of the response. The member number is
    // replaced by a nickname.
    const pagelist = page(input, reviews, ({ mberNo, resveId, useAt, ...review }) => ({
      ...review,
      mberNcnm: find(db.members, 'mberNo', mberNo)?.mberNcnm ?? '',
    }));
    return { myReviewCnt: reviews.length, pagelist };
  },
  'GET /v1/common/area-list': ({ input }) =>
    db.areas.filter(
      (area) => area.upperAreaCode === input.text('areaCode') && sameId(area.areaDp, input.text('areaDp')),
    ),

  'POST /v1/certify/pick-save': ({ input, member }) => {
    const pickTy = input.need('pickTy') as PickRow['pickTy'];
    const pickId = input.need('pickId');
    const isPick = input.boolean('isPick');
    // The type has to be checked first, since calling an entry that doesn't exist would throw.
    // `Object.hasOwn` also rejects inherited names such as `toString`.
    if (!Object.hasOwn(findPicked, pickTy) || !findPicked[pickTy](pickId)) refuse(400, '존재하지 않는 정보입니다.');
    const isSame = (pick: PickRow) => pick.mberNo === member.mberNo && pick.pickTy === pickTy && pick.pickId === pickId;
    // The request says what the state should be and doesn't toggle it, so repeating it changes
    // nothing and a member has at most one heart on each thing.
    if (!isPick) remove(db.picks, isSame);
    else if (!db.picks.some(isSame)) db.picks.push({ mberNo: member.mberNo, pickTy, pickId });
    return true;
  },
} satisfies Partial<Routes>;
