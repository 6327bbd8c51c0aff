import type { ClassRow, LessonRow, ScheduleRow } from '../classes';
import { day, nth, upTo } from '../helpers';

import { picture, pictures, video } from './pictures';
import { term } from './places';

const weekdays = '월화수목금토';

type Slot = Partial<Omit<ScheduleRow, 'classNo' | 'schdulNo'>>;

export function seedClasses() {
  const classes: ClassRow[] = [];
  const schedules: ScheduleRow[] = [];

  /** Adds a class and its slots: by default on Mondays from 10:00 to 10:50, starting next week. */
  function add(classNo: number, classNm: string, more: Partial<ClassRow> = {}, slots: Slot[] = [{}]) {
    const classImageList = more.classImageList ?? [picture(`class-${classNo}-1`)];
    const record: ClassRow = {
      classNo,
      classNm,
      classTy1: 'CL05',
      resveClassTy: 'A',
      classKndNm: '체육',
      ...term(),
      curriculumAt: 'N',
      imageList: classImageList,
      classImageList,
      basketCtgry: '정규',
      slePc: 100_000,
      dscntPc: 0,
      fixNo: 20,
      tchaidAt: 'N',
      tchaidNm: '',
      tchaidPc: 0,
      rceptAt: 'Y',
      resveAt: 'Y',
      beffatRceptAt: 'N',
      purchsChnnlAt: 'N',
      purchsChnnlLink: '',
      btnText: '',
      rceptBeginDe: day(-30),
      rceptEndDe: day(30),
      classPdSeNm: '정규',
      classBassNotice: '',
      classNotice: '<p>편한 옷과 미끄럼 방지 양말을 준비해 주세요.</p>',
      classAtent: '<p>수업 시작 10분 전까지 도착해 주세요.</p><p>아이가 아픈 날은 쉬어 가요.</p>',
      codeAt: 'N',
      ...more,
    };
    classes.push(record);
    slots.forEach((slot, i) =>
      schedules.push({
        schdulNo: classNo * 10 + i + 1,
        classNo,
        classDay: '월',
        beginTime: '10:00',
        endTime: '10:50',
        classBeginDe: day(7),
        classEndDe: day(90),
        ...slot,
      }),
    );
  }

  const lesson = (classTme: number, days: number): LessonRow => ({
    classTme,
    classDe: day(days),
    classBeginDe: day(days),
    classEndDe: day(days),
    beginTime: '10:00',
    endTime: '10:50',
  });
  const promotion = (dscntPc: number, slePc: number) => ({
    dscntPc,
    slePc,
    promotion: { promtnNm: '봄맞이 할인', dscntPc, slePc },
  });
  const plus = { bcncNo: 102 };
  const by203: Slot = { instrctrNo: 203 };

  // The centre with many classes.
  add(
    7001,
    '아기체육 월요반',
    {
      ...plus,
      ...promotion(20_000, 120_000),
      firstClassDe: day(7),
      classBassNotice: '12개월부터 24개월까지 보호자와 함께해요.',
      classImageList: pictures('class-7001', 3),
    },
    [{ instrctrNo: 201 }, by203],
  );
  add(
    7002,
    '아기체육 수요반',
    {
      ...plus,
      ...promotion(10_000, 100_000),
      firstClassDe: day(7),
      classImageList: [picture('class-7002-1'), picture('missing')],
    },
    [{ ...by203, classDay: '수' }],
  );
  add(7003, '아기체육 목요반', { ...plus, resveAt: 'N', btnText: '접수마감', fixNo: 0 }, [
    { ...by203, classDay: '목' },
  ]);
  add(7004, '마트 문화센터 놀이', { ...plus, purchsChnnlAt: 'Y', purchsChnnlLink: 'https://example.com/' }, [by203]);
  add(7005, '방문 접수 놀이', { ...plus, purchsChnnlAt: 'Y' }, [by203]);
  add(7006, '가벼운 놀이', { ...plus, classImageList: [], classNotice: '', classAtent: '' }, [{}]);
  add(7007, '인기 놀이', { ...plus, refusal: '정원이 마감된 수업입니다.' }, [by203]);
  add(7008, '조용한 놀이', { ...plus, refusal: '' }, [by203]);
  add(
    7009,
    '미리 만나는 놀이',
    {
      ...plus,
      rceptAt: 'N',
      beffatRceptAt: 'Y',
      beffatRceptBeginDe: `${day(-1)}1000`,
      beffatRceptEndDe: `${day(2)}1800`,
      rceptBeginDe: `${day(3)}1000`,
      rceptEndDe: `${day(20)}1800`,
    },
    [by203],
  );
  add(7010, '옐루빌리지 체험', { ...plus, resveClassTy: 'B', basketCtgry: '특강', slePc: 40_000, classKndNm: '체험' }, [
    {
      ...by203,
      classBeginDe: day(14),
      classEndDe: day(28),
      schdulList: [lesson(1, 14), lesson(2, 21), lesson(3, 28)],
    },
  ]);
  add(7011, '음악 율동반', { ...plus, classKndNm: '음악' }, [
    { ...by203, classBeginDe: day(-30), classEndDe: day(60) },
  ]);
  ['감각 놀이반', '튼튼 체육반', '촉촉 미술반', '소곤소곤 이야기반'].forEach((name, i) =>
    add(7012 + i, name, { ...plus, slePc: 80_000 }, [{ ...by203, classBeginDe: day(10) }]),
  );
  add(7016, '가을 놀이반', { ...plus, classImageList: [video('class-7016-1')] }, [
    { ...by203, classBeginDe: day(-140), classEndDe: day(-60) },
  ]);
  for (const n of upTo(29)) {
    add(7016 + n, `아기체육 ${n + 16}반`, plus, [{ ...by203, classDay: weekdays[(n - 1) % 6], classBeginDe: day(10) }]);
  }

  // Classes of other places.
  const village = { bcncNo: 101, ctgryNo: 1, classTy1: 'CL01', curriculumAt: 'Y' } as const;
  add(7201, '숲속 체육', village, [{ instrctrNo: 201 }]);
  add(7202, '하루 체육', village, [{ instrctrNo: 202, classDe: day(9), classBeginDe: day(9), classEndDe: day(9) }]);
  add(7203, '튼튼 체육', { ...village, curriculumAt: 'N' }, [by203]);
  add(7204, '물감 놀이', { bcncNo: 101, ctgryNo: 3, classTy1: 'CL01', classKndNm: '미술' }, [by203]);
  add(7205, '봉천 놀이 체육', { bcncNo: 103, classTy1: 'CL01' }, [by203]);
  for (const n of upTo(20)) {
    add(7210 + n, `우리동네 체육 ${n}`, { bcncNo: 110 + n, classTy1: 'CL01' }, [{ instrctrNo: 214 + n }]);
  }

  // Classes that are registered by code.
  const code = { bcncNo: 107, classTy1: 'CL01', codeAt: 'Y' } as const;
  const fee = (tchaidPc = 35_000) => ({ tchaidAt: 'Y', tchaidNm: '옐루챔프 교구', tchaidPc }) as const;
  const by208: Slot = { instrctrNo: 208 };
  add(8001, '옐루챔프 첫걸음', { ...code, ...fee() }, [
    by208,
    { ...by208, classDay: '수', beginTime: '14:00', endTime: '14:50' },
  ]);
  add(8002, '옐루챔프 놀이', code, [{ ...by208, classDay: ' 화 ' }]);
  add(8003, '옐루챔프 특별', { ...code, codeType: 'OFF', lrnMberNo: 77 }, [
    { ...by208, classDay: '목' },
    { ...by208, classDay: '금', beginTime: '15:00', endTime: '15:50' },
  ]);
  add(8004, '옐루챔프 모임', { ...code, refusal: '이미 등록된 수업입니다.' }, [by208]);

  // Classes with a teaching-aid fee, as the seed's enrolments need them.
  const running = { classBeginDe: day(-40), classEndDe: day(40) };
  const ended = (days: number) => ({ classBeginDe: day(days - 80), classEndDe: day(days) });
  const ends: Record<number, number> = { 6: -100, 11: -5, 12: -5, 13: -5, 14: -5, 15: -100, 16: -300 };
  const special: Record<number, Partial<ClassRow>> = {
    1: { curriculumAt: 'Y' },
    8: { ...fee(1000), imageList: [] },
    9: { ...fee(999), classImageList: [] },
  };
  let turn = 0;
  for (const n of upTo(16)) {
    const end = ends[n];
    const time = end === undefined ? running : ended(end);
    const afternoon = { beginTime: '14:00', endTime: '14:50' };
    const slots: Slot[] =
      n === 1
        ? [
            { ...time, instrctrNo: 206 },
            { ...time, ...afternoon, instrctrNo: 206, classDay: ' 월' },
          ]
        : n === 2
          ? [
              { ...time, instrctrNo: 206, classDay: '수' },
              { ...time, ...afternoon, instrctrNo: 206 },
              { ...time, instrctrNo: 207, classDay: '수' },
            ]
          : n === 9
            ? [{ ...time, instrctrNo: 213 }]
            : n === 10
              ? [time]
              : [{ ...time, instrctrNo: 207 + (turn++ % 6), ...(n === 16 ? { endTime: undefined } : {}) }];
    add(8100 + n, `옐루챔프 ${n}단계`, { bcncNo: 107, classTy1: 'CL01', ...fee(), ...special[n] }, slots);
  }

  // Classes at home.
  const home = { classTy1: 'CL04', resveClassTy: 'C', slePc: 44_000, basketCtgry: '옐루홈' } as const;
  const atHome = (...days: number[]): Slot[] => [
    {
      instrctrNo: 201,
      classBeginDe: day(nth(days, 0)),
      classEndDe: day(nth(days, -1)),
      schdulList: days.map((each, i) => lesson(i + 1, each)),
    },
  ];
  add(8201, '옐루홈 체육', home, atHome(-3, 4));
  add(8202, '옐루홈 음악', { ...home, classKndNm: '음악' }, atHome(2));
  add(8211, '옐루홈 오전 놀이', { ...home, refusal: '이미 예약된 시간입니다.' }, [{ instrctrNo: 201 }]);
  add(8212, '옐루홈 오후 놀이', home, [{ instrctrNo: 201, beginTime: '14:00', endTime: '14:50' }]);

  // The classes of the member with long lists: 25 are running, 20 have ended.
  for (const n of upTo(45)) {
    const time = n <= 25 ? running : ended(-n);
    add(8300 + n, `꾸준한 놀이 ${n}`, { bcncNo: 107, classTy1: 'CL01', ...(n === 1 ? fee() : {}) }, [
      { ...time, classDay: weekdays[(n - 1) % 6], ...(n === 1 ? {} : { instrctrNo: 210 }) },
    ]);
  }
  return { classes, schedules };
}
