import type { FileRow, Flag } from './files';

export type ClassRow = {
  classNo: number;
  bcncNo?: number;
  /** A category of its place. */
  ctgryNo?: number;
  classNm: string;
  classTy1: 'CL01' | 'CL04' | 'CL05';
  /** "A" programme, "B" adventure, "C" home. */
  resveClassTy: 'A' | 'B' | 'C';
  /** Joined by commas. */
  classKndNm: string;
  classYear: string;
  classSemstr: string;
  curriculumAt: Flag;
  imageList: FileRow[];
  classImageList: FileRow[];
  basketCtgry: string;
  slePc: number;
  dscntPc: number;
  promotion?: { promtnNm: string; dscntPc: number; slePc: number };
  /** Places. */
  fixNo: number;
  tchaidAt: Flag;
  tchaidNm: string;
  tchaidPc: number;
  rceptAt: Flag;
  resveAt: Flag;
  beffatRceptAt: Flag;
  purchsChnnlAt: Flag;
  purchsChnnlLink: string;
  btnText: string;
  /** "yyyyMMdd" or "yyyyMMddHHmm", like the other three. */
  rceptBeginDe: string;
  rceptEndDe: string;
  beffatRceptBeginDe?: string;
  beffatRceptEndDe?: string;
  firstClassDe?: string;
  classPdSeNm: string;
  classBassNotice: string;
  /** HTML, like the next. */
  classNotice: string;
  classAtent: string;
  /** Can be registered by its number as a code. */
  codeAt: Flag;
  codeType?: 'OFF';
  lrnMberNo?: number;
  /** Why an order or a registration is refused; '' = without a reason. */
  refusal?: string;
};

export type LessonRow = {
  classTme: number;
  classDe: string;
  classBeginDe: string;
  classEndDe: string;
  beginTime: string;
  endTime: string;
};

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
};

export type ChildRow = {
  chldrnNo: number;
  mberNo: number;
  chldrnNm: string;
  brthdy: string;
  sexdstn: 'M' | 'F';
  /** At most one picture. */
  imageList: FileRow[];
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

export type SouvenirRow = {
  chldrnNo: number;
  classSvenrCd: 'CSV001' | 'CSV002';
  classNo: number;
  instrctrNo: number;
  schdulNo: number;
  reqDate: string;
};

export type ClassReviewRow = {
  reviewNo: number;
  mberNo: number;
  resveId?: number;
  bcncNo: number;
  instrctrNo?: number;
  /** 0 to 10. */
  reviewScore: number;
  reviewCn: string;
  /** "1" to "8". */
  reviewOptList: { codeId: string }[];
  reviewImageList: FileRow[];
  mngrReviewCn?: string;
  mngrRegistDt?: string;
  registDt: string;
  useAt: Flag;
};
