import type { ClassRecord, FileRecord, MyClassRecord } from '@/api/types';
import { ChampProcessType, ClassTy1Code } from '@/base/constants';
import '@/base/extensions';
import { hoursText, span, YesNo } from '@/base/utils';

/** A class of the member, or one that only was marked with a heart. */
export type ShownClass = ClassRecord & Partial<MyClassRecord>;
type Part<Name extends keyof ShownClass> = Partial<Pick<ShownClass, Name>>;

/** Tells apart the places that children have in classes; one that wasn't booked has no number of a booking. */
export const placeKey = ({ resveId, chldrnNo, schdulNo }: MyClassRecord) => `${resveId}/${chldrnNo}/${schdulNo}`;

export const isCancelled = ({ classSttusNm }: Part<'classSttusNm'>) => classSttusNm?.includes('취소') ?? false;
export const isFinished = ({ classSttusNm }: Part<'classSttusNm'>) => classSttusNm === '종강';

export const isHomeClass = ({ classTy1 }: Part<'classTy1'>) => classTy1 === ClassTy1Code.CL04;
/** At a centre that the company runs itself. */
export const isCentreClass = ({ classTy1 }: Part<'classTy1'>) => classTy1 === ClassTy1Code.CL05;
/** Its parents have a board of their own. */
export const hasBoard = ({ classTy1 }: Part<'classTy1'>) =>
  classTy1 === ClassTy1Code.CL01 || classTy1 === ClassTy1Code.CL05;

/** Whether the card, and the page of the class, say which lesson comes this week. */
export const tellsPlan = (info: Part<'classTy1' | 'curriculumAt'>) => hasBoard(info) || YesNo(info.curriculumAt);
export const tellsPlanOnDetail = (info: Part<'classTy1' | 'curriculumAt'>) =>
  isCentreClass(info) || YesNo(info.curriculumAt);

/** The ways on from a class that its card offers. */
export function linksOnCard(info: Part<'classTy1' | 'curriculumAt' | 'review' | 'classSttusNm'>) {
  const open = !isCancelled(info);
  return {
    community: open && hasBoard(info),
    curriculum: open && YesNo(info.curriculumAt),
    review: open && !info.review,
  };
}
export type ClassLinksShown = ReturnType<typeof linksOnCard>;

/** Those of the page of a class: every class but one at home has a board there. */
export const linksOnDetail = (info: Parameters<typeof linksOnCard>[0]): ClassLinksShown => ({
  ...linksOnCard(info),
  community: !isCancelled(info) && !isHomeClass(info),
});

type FeePart = Part<'classTy1' | 'tchaidAt' | 'progrsStts'>;
export const owesFee = ({ tchaidAt, progrsStts }: FeePart) =>
  tchaidAt === 'Y' && progrsStts === ChampProcessType.NEEDPAY;

/** What the card says of moving the fee to another class; nothing where there is nothing to move. */
export function feeTransfer({ classTy1, tchaidAt, progrsStts }: FeePart) {
  if (classTy1 !== ClassTy1Code.CL01 || tchaidAt !== 'Y') return undefined;
  switch (progrsStts) {
    case ChampProcessType.NEEDPAY:
    case ChampProcessType.COMPTPAY:
      return undefined;
    case ChampProcessType.REQTRN:
      return 'possible';
    case ChampProcessType.TRN04:
      return 'done';
    default:
      return 'asked';
  }
}

/** The first list that has pictures. */
export function classMedias({ imageList, classImageList }: Part<'imageList' | 'classImageList'>): FileRecord[] {
  if (imageList?.length) return imageList;
  return classImageList ?? [];
}

/** From the first to the last day of a class. */
export const classPeriod = ({ classBeginDe, classEndDe }: Part<'classBeginDe' | 'classEndDe'>) =>
  span(...[classBeginDe, classEndDe].map((day) => day && day.changeFormat('yyyyMMdd', 'yyyy.MM.dd')));

/** One line for each lesson of a home class, one for any other. */
export function scheduleLines(info: Part<'classTy1' | 'schdulList' | 'classBeginDe' | 'classEndDe'>) {
  if (!isHomeClass(info)) return [classPeriod(info)];
  return (info.schdulList ?? []).map(
    ({ classTme, classDe }) => `${classTme}회차 : ${classDe?.changeFormat('yyyyMMdd', 'yyyy.MM.dd(E)') ?? ''}`,
  );
}

const weekday = (classDay: string | undefined) => (classDay?.trim() ? `${classDay.trim()}요일, ` : '');

type TimePart = Part<'classTy1' | 'classDay' | 'beginTime' | 'endTime'>;

/** "화요일, 오전 9:00 ~ 오후 1:30" */
export function timeLine(info: TimePart) {
  const line = hoursText(info.beginTime, info.endTime);
  return line && (isHomeClass(info) ? line : weekday(info.classDay) + line);
}

/** "화요일, 09:00 ~ 13:30" */
export const plainTimeLine = ({ classDay, beginTime, endTime }: TimePart) =>
  weekday(classDay) + span(beginTime, endTime);
