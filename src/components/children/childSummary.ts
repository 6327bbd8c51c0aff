import type { ChildRecord } from '@/api/types';

/** Birth date, age and sex, as lists of the member's own children show them. */
export const childSummary = ({ brthdy1, brthdy2, brthdy3, age, sexdstnNm }: ChildRecord) =>
  `${brthdy1}.${brthdy2}.${brthdy3} / ${age} / ${sexdstnNm}`;
