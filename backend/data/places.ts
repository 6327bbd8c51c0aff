import type { ClassCategoryRecord, ClassPlaceDetailRecord, CurriculumWeekRecord } from '@/api/classes';
import type { AreaRecord } from '@/api/common';
import type { InstructorRecord } from '@/api/types';

import type { FileRow, Flag } from './files';

export type AreaRow = AreaRecord & { upperAreaCode: string; areaDp: 1 | 2 };

/** Has no nested values, since the client sends it back as a query. */
export type CategoryRow = ClassCategoryRecord & { ctgryNo: number };

type PlaceText = 'bcncId' | 'bcncNm' | 'bplcTy1' | 'fullAdres' | 'tlphonNo' | 'bcncNotice' | 'bcncDetailCn';
type PlaceFlag = 'resveAt' | 'beffatResveAt' | 'freeExprnAt' | 'bcncNoticeDspyAt';

export type PlaceRow = Pick<ClassPlaceDetailRecord, PlaceText | PlaceFlag | 'la' | 'lo' | 'imageList'> & {
  bcncNo: number;
  /** A code of `EXPSR_CODE`. */
  placeTy: string;
  /** Begins with the code of its district, an area with the `areaDp` 2. */
  areaCode: string;
  adres1: string;
  /** Has classes with a teaching-aid fee. */
  tchaidAt: Flag;
  categories: CategoryRow[];
  /** Hearts of members who aren't in these tables. */
  pickBase: number;
};

export type TeacherRow = Omit<InstructorRecord, 'instrctrNo' | 'pickCnt'> & {
  instrctrNo: number;
  instrctrNm: string;
  classYear: string;
  classSemstr: string;
  /** Where the teacher gives classes. */
  bcncNos: number[];
  pickBase: number;
};

/** One week of a teacher's semester. */
export type CurriculumRow = Omit<CurriculumWeekRecord, 'curriculumImageList'> & {
  instrctrNo: number;
  classYear: string;
  classSemstr: string;
  curriculumImageList: FileRow[];
};

/** When a teacher can give classes at home. `areaCode` is that of a district. */
export type HomeOfferRow = {
  areaCode: string;
  instrctrNo: number;
  /** How many lessons can be booked at once. */
  counts: number[];
  days: { resveDt: string; times: (number | string)[] }[];
  /** The number of the home class at each hour. */
  classNos: Record<string, number>;
};
