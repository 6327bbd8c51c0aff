import type { CentreClassCardRecord, CentreClassRecord } from '@/api/classes';
import { discountRate } from '@/base/price';
import { YesNo } from '@/base/utils';

const dot = (date: string | undefined) => date?.changeFormat('yyyyMMdd', 'yyyy.MM.dd') ?? '';

export const classPeriod = ({ classBeginDe, classEndDe }: Pick<CentreClassCardRecord, 'classBeginDe' | 'classEndDe'>) =>
  `${dot(classBeginDe)} ~ ${dot(classEndDe)}`;

export const classHours = ({
  classDay,
  beginTime,
  endTime,
}: Pick<CentreClassCardRecord, 'classDay' | 'beginTime' | 'endTime'>) =>
  `${classDay}요일, ${beginTime} ~ ${endTime ?? ''}`;

/** A day, or a day and an hour, which stays on the 24-hour clock. */
function moment(text: string | undefined) {
  if (text?.length !== 12) return dot(text);
  const half = Number(text.slice(8, 10)) >= 12 ? '오후' : '오전';
  return text.changeFormat('yyyyMMddHHmm', `yyyy.MM.dd. ${half} HH:mm`);
}
export const receptionPeriod = (begin: string | undefined, end: string | undefined) =>
  `${moment(begin)} ~ ${moment(end)}`;

/** In percent; 0 where the class has no discount to show. */
export const promotionRate = ({ promotion }: Pick<CentreClassRecord, 'promotion'>) =>
  discountRate(promotion?.dscntPc, promotion?.slePc);

/** Who may book the class now. */
export const receptionTags = (info: CentreClassRecord) =>
  (
    [
      ['사전예약접수', info.beffatRceptAt],
      ['일반접수', info.rceptAt],
      ['정원초과', info.classMberOverAt],
      ['구매채널여부', info.purchsChnnlAt],
    ] as const
  ).flatMap(([label, flag]) => (YesNo(flag) ? [label] : []));
