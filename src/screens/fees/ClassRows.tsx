import { timeLine } from '@/components/classes/classRules';

import { LabelledRow } from './FeeOrderInfo';

type ClassPart = { bcncNm?: string; classNm?: string; classDay?: string; beginTime?: string; endTime?: string };

/** Centre, name and time of the class that a fee is moved from or to. */
export function ClassRows({ info = {} }: { info: ClassPart | undefined }) {
  return (
    <>
      <LabelledRow label="센터명" value={info.bcncNm} />
      <LabelledRow label="수업명" value={info.classNm} />
      <LabelledRow label="수업시간" value={timeLine(info)} />
    </>
  );
}
