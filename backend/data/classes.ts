import type { CentreClassCardRecord, CentreClassRecord, PlaceReviewRecord, SouvenirApplication } from '@/api/classes';
import type { TeachingAisPaymentInfo } from '@/api/mypage';
import type { ChildRecord, ClassRecord, FileRecord, LessonRecord } from '@/api/types';

import type { Flag } from './files';

type FromList = 'classNo' | 'classNm' | 'classKndNm' | 'classYear' | 'classSemstr' | 'imageList' | 'classImageList';
type FromDetail =
  | 'classBassNotice'
  | 'classPdSeNm'
  | 'promotion'
  | 'slePc'
  | 'firstClassDe'
  | 'beffatRceptAt'
  | 'rceptAt'
  | 'beffatRceptBeginDe'
  | 'beffatRceptEndDe'
  | 'rceptBeginDe'
  | 'rceptEndDe'
  | 'classNotice'
  | 'classAtent'
  | 'resveAt'
  | 'btnText';

export type ClassRow = Pick<ClassRecord, FromList | 'curriculumAt'> &
  Pick<CentreClassRecord, FromDetail> &
  Pick<CentreClassCardRecord, 'purchsChnnlAt' | 'purchsChnnlLink'> &
  TeachingAisPaymentInfo & {
    bcncNo?: number;
    /** A category of its place. */
    ctgryNo?: number;
    classTy1: 'CL01' | 'CL04' | 'CL05';
    /** "A" programme, "B" adventure, "C" home. */
    resveClassTy: 'A' | 'B' | 'C';
    basketCtgry: string;
    dscntPc: number;
    /** Places. */
    fixNo: number;
    /** Can be registered by its number as a code. */
    codeAt: Flag;
    codeType?: 'OFF';
    lrnMberNo?: number;
    /** Why an order or a registration is refused; '' = without a reason. */
    refusal?: string;
  };

export type LessonRow = LessonRecord & { classDe: string };

/** A slot of a class: its key is the class's with one more digit. */
export type ScheduleRow = {
  schdulNo: number;
  classNo: number;
  instrctrNo?: number;
  classDay: string;
  beginTime: string;
  endTime?: string;
  classBeginDe: string;
  classEndDe: string;
  /** Of a one-day class. */
  classDe?: string;
  /** Single lessons. */
  schdulList?: LessonRow[];
  /** Of a home class: where the teacher comes. */
  fullAdres?: string;
};

export type ChildRow = Pick<ChildRecord, 'chldrnNo' | 'chldrnNm' | 'brthdy' | 'sexdstn'> & {
  imageList: FileRecord[];
  mberNo: number;
  /** "N" = deleted; past enrolments keep the name. */
  useAt: Flag;
};

export type ResveSttus = 'RE01' | 'RE02' | 'RE03' | 'RE04' | 'RE05' | 'RE06';

export type EnrolmentRow = {
  resveId: number;
  mberNo: number;
  /** The first one gives the record its name. */
  chldrnNos: number[];
  classNo: number;
  schdulNo: number;
  /** None when registered by code. */
  orderId?: string;
  resveSttus: ResveSttus;
  chldrnRemark: string;
  registDt: string;
  /** The fee may be moved to another class. */
  trnsfrAt: Flag;
  atend: { classDe: string; rstdeAt: Flag; atendAt: Flag }[];
  /** What was paid for, when it isn't the class's own price. */
  slePc?: number;
  dscntPc?: number;
};

/** The teaching-aid fee of an enrolment. */
export type FeeRow = {
  /** "T" with the enrolment's number. */
  orderId: string;
  resveId: number;
  tmprNo?: number;
  registDt: string;
  /** Absent = unpaid. */
  resveSttus?: 'RE01' | 'RE03' | 'RE04' | 'RE07' | 'RE08';
  cancelPosblAt: Flag;
  canclCode?: string;
  canclMssage?: string;
  canclRqestDt?: string;
  refndPc?: number;
};

export type TransferRow = {
  chldrnNo: number;
  bfchgClassNo: number;
  bfchgSchdulNo: number;
  bfchgInstrctrNo: number;
  aftchClassNo: number;
  aftchSchdulNo: number;
  aftchInstrctrNo: number;
  /** "TRN01" under review, "TRN04" done. */
  progrsStts?: string;
};

export type SouvenirRow = SouvenirApplication & { reqDate: string };

export type ClassReviewRow = Omit<PlaceReviewRecord, 'mberNcnm' | 'reviewImageList'> & {
  reviewImageList: FileRecord[];
  mberNo: number;
  resveId?: number;
  /** Absent for a class at home. */
  bcncNo?: number;
  instrctrNo?: number;
  /** 0 to 10. */
  reviewScore: number;
  useAt: Flag;
};
