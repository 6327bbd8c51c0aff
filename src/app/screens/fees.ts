import { NotReady } from '../NotReady';

export const TeachingAisPayment = NotReady;
export const MyTeachingAisOrder = NotReady;
export const MyTeachingAisOrderCancel = NotReady;
export const MyTeachingAisOrderCancelDetail = NotReady;
export const Souvenir = NotReady;
export const ClassChange = NotReady;
export const ClassChangeDetail = NotReady;
