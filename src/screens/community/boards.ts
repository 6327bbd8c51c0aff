import {
  deleteArticle,
  deleteClassCommunityArticle,
  getClassCommunityArticleDetail,
  getCommunityArticleDetail,
  modifyClassCommunityArticle,
  modifyCommunityArticle,
  saveClassCommunityArticle,
  saveCommunityArticle,
  type ArticleRecord,
  type BoardKind,
} from '@/api/community';
import type { QueryName, Topic } from '@/api/queries';
import type { Id } from '@/api/types';
import type { UploadFile } from '@/base/uploadFile';
import { YesNo } from '@/base/utils';

export const CommunityType = { Common: 'Common', Class: 'Class' } as const;
type Type = keyof typeof CommunityType;

/** Whether an article or a comment is neither deleted nor hidden. */
export const isShown = ({ useAt, dspyAt }: Pick<ArticleRecord, 'useAt' | 'dspyAt'>) => YesNo(useAt) && YesNo(dspyAt);

/** Shown where there is no article. */
export const NO_ARTICLE = '게시글이 없습니다';

/** An article or a comment to save. Each board sends the members that its requests have. */
type Draft = {
  /** The category; on a class's board the kind of article. */
  code: Id;
  bbsDp: number;
  upperBbsNo: number;
  bbsSj?: string;
  bbsCn: string;
  files?: UploadFile[];
  bcncNo?: Id;
  instrctrNo?: Id;
  classNo?: Id;
  schdulNo?: Id;
};
type Change = Pick<Draft, 'bbsSj' | 'bbsCn' | 'files' | 'bcncNo' | 'instrctrNo'> & {
  bbsNo: number;
  code?: Id;
  delFileNoList?: string;
};

export type Board = {
  type: Type;
  kind: BoardKind;
  /** The topic for `invalidate` when articles or comments have changed. */
  topic: Topic;
  /** The beginning of the query keys of the article lists. */
  listQuery: QueryName;
  /** The `code` that an article was written with. */
  codeOf: (article: ArticleRecord) => Id | undefined;
  load: (bbsNo: number) => Promise<ArticleRecord[]>;
  save: (draft: Draft) => Promise<unknown>;
  modify: (change: Change) => Promise<unknown>;
  remove: (bbsNo: number) => Promise<unknown>;
  /** The name of the category for reviews, whose articles name a place and a teacher. */
  reviewCategory?: string;
};

const boards: Record<Type, Board> = {
  Common: {
    type: 'Common',
    kind: 'W',
    topic: 'articles',
    listQuery: 'community/articleList',
    codeOf: (article) => article.bbsManageNo,
    load: getCommunityArticleDetail,
    save: ({ code, ...draft }) => saveCommunityArticle({ ...draft, ctgryCode: code }),
    modify: modifyCommunityArticle,
    remove: deleteArticle,
    reviewCategory: '수업후기',
  },
  Class: {
    type: 'Class',
    kind: 'M',
    topic: 'classArticles',
    listQuery: 'community/ClassArticleList',
    codeOf: (article) => article.bbsTy,
    load: getClassCommunityArticleDetail,
    save: ({ code, ...draft }) => saveClassCommunityArticle({ ...draft, bbsTy: code }),
    modify: ({ code, ...change }) => modifyClassCommunityArticle({ ...change, bbsTy: code }),
    remove: deleteClassCommunityArticle,
  },
};

/** The board for a screen's `type`. That can be any text, as links contain it. */
export const boardOf = (type: string = CommunityType.Common): Board =>
  type === CommunityType.Common ? boards.Common : boards.Class;
