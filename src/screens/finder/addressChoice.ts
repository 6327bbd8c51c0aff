import type { AddressRecord } from '@/api/types';

/** Records are the same address if they have the same values here. */
export const CompareAddressCondition = ['adres1', 'adres2'] as const;

/** A missing part counts as an empty one. */
export const isSameAddress = (one: Partial<AddressRecord> | undefined, other: Partial<AddressRecord>) =>
  CompareAddressCondition.every((part) => (one?.[part] ?? '') === (other[part] ?? ''));

/** The `adresNo` of the one address that a guest's phone remembers. */
export const GUEST_ADDRESS_NO = Number.MAX_SAFE_INTEGER;

/** Whether the member has saved the address. Needs no list, which may have failed to load. */
export const isSaved = ({ adresNo }: AddressRecord) => Boolean(adresNo) && adresNo !== GUEST_ADDRESS_NO;

/** One without a postcode isn't saved: it is a class place that the map was shown around, not a home. */
export const needsSaving = (address: AddressRecord, saved: AddressRecord[] = []) =>
  Boolean(address.zipNo) && !isSaved(address) && !saved.some((entry) => isSameAddress(address, entry));
