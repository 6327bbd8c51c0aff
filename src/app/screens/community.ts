import { NotReady } from '../NotReady';

export const Community = NotReady;
export const CommunityArticleDetail = NotReady;
export const CommunityArticleWrite = NotReady;
export const ClassCommunity = NotReady;
export const CommunityWriteFind = NotReady;
