import type { InstructorRecord } from '@/api/types';

/** "콩콩쌤(이하나)" */
export const teacherLabel = ({
  instrctrNcnm,
  instrctrNm,
}: Partial<Pick<InstructorRecord, 'instrctrNcnm' | 'instrctrNm'>>) => `${instrctrNcnm ?? ''}(${instrctrNm ?? ''})`;
