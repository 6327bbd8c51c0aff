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

/** Neither deleted nor hidden. */
export const isShown = ({ useAt, dspyAt }: Pick<ArticleRecord, 'useAt' | 'dspyAt'>) => YesNo(useAt) && YesNo(dspyAt);

/** Said where there is no article to show. */
export const NOTHING = '게시글이 없습니다';

/** An article or a comment as it is written: each board sends the members that it knows. */
type Draft = {
  /** The category, or what kind of article it is in a class. */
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
  /** What `invalidate` calls its articles and comments. */
  topic: Topic;
  /** Begins the names of the queries that hold those lists. */
  listQuery: QueryName;
  /** The `code` that an article was written with. */
  codeOf: (article: ArticleRecord) => Id | undefined;
  load: (bbsNo: number) => Promise<ArticleRecord[]>;
  save: (draft: Draft) => Promise<unknown>;
  modify: (change: Change) => Promise<unknown>;
  remove: (bbsNo: number) => Promise<unknown>;
  /** The category whose articles name a place and a teacher. */
  reviews?: string;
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
    reviews: '수업후기',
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

/** The board that a screen serves; a link may name anything. */
export const boardOf = (type: string = CommunityType.Common): Board =>
  type === CommunityType.Common ? boards.Common : boards.Class;
