import { NotReady } from '../NotReady';

export const Published = NotReady;
export const Samples = NotReady;
