// Records of the server that several modules share. A record that only one call returns stands beside its function.

/** Read it with `YesNo`. */
export type Flag = 'Y' | 'N';

/** A key that came from a list, a link or a form: compare as text. */
export type Id = string | number;

/** One page of a server list; the first is 1. */
export type PagedList<Entry> = { list: Entry[]; pageNum: number; isLastPage: boolean };

export type CommonCode = { codeId: string; codeNm: string; codeDc: string; upperCodeId: string; ordrSort: string };

/** A picture or video on the server. */
export type FileRecord = {
  fileNo: number;
  fileUrl: string;
  thumbUrl: string;
  /** "M" for a video. */
  cntntsTy: 'I' | 'M';
  /** In pixels; absent when the size is unknown. */
  fileWidth?: number;
  fileHeight?: number;
};

/** Terms to agree to. */
export type TermsRecord = {
  agreeManageNo: number;
  agreeSj: string;
  /** HTML, or empty when there is nothing to read. */
  agreeDc: string;
  /** Agreeing is required. */
  essntlAt: Flag;
  sortOrdr: number;
};

/** The answer to one of the terms shown. */
export type TermsAnswer = { agreeManageNo: number; agreeAt: Flag };
