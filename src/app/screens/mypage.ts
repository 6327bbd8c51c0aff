import { NotReady } from '../NotReady';

export const MyYelu = NotReady;
export const NoticeDetail = NotReady;
export const MyFavorite = NotReady;
export const MyCoupon = NotReady;
export const YeluPick = NotReady;
export const MyClassInfo = NotReady;
export const MyClassInfoDetail = NotReady;
