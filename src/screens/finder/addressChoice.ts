import type { AddressRecord } from '@/api/types';

/** What makes two records the same address. */
export const CompareAddressCondition = ['adres1', 'adres2'] as const;

/** A missing detail is an empty one. */
export const isSameAddress = (one: Partial<AddressRecord> | undefined, other: Partial<AddressRecord>) =>
  CompareAddressCondition.every((part) => (one?.[part] ?? '') === (other[part] ?? ''));

/** The number of the one address that a guest's device remembers. */
export const REMEMBERED = Number.MAX_SAFE_INTEGER;

/** One of the member's own, also while these can't be loaded. */
export const isSaved = ({ adresNo }: AddressRecord) => Boolean(adresNo) && adresNo !== REMEMBERED;

/** Has yet to be saved. One without a postcode is a class place that the map was shown around, and nobody's home. */
export const isNew = (address: AddressRecord, saved: AddressRecord[] = []) =>
  Boolean(address.zipNo) && !isSaved(address) && !saved.some((entry) => isSameAddress(address, entry));
