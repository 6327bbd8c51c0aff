import type { AddressRecord } from '@/api/types';

/** What makes two records the same address. */
export const CompareAddressCondition = ['adres1', 'adres2'] as const;

/** A missing detail is an empty one. */
export const isSameAddress = (one: Partial<AddressRecord> | undefined, other: Partial<AddressRecord>) =>
  CompareAddressCondition.every((part) => (one?.[part] ?? '') === (other[part] ?? ''));
