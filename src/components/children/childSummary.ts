import type { ChildRecord } from '@/api/types';

/** The birth date, such as "2021.03.05", from its parts or else from the whole date; then the age and the sex. */
export function childSummary({ brthdy, brthdy1, brthdy2, brthdy3, age, sexdstnNm }: Partial<ChildRecord>) {
  const date = [brthdy1 || brthdy?.slice(0, 4), brthdy2 || brthdy?.slice(4, 6), brthdy3 || brthdy?.slice(6, 8)];
  return [date.filter(Boolean).join('.'), age, sexdstnNm].filter(Boolean).join(' / ');
}
