import './extensions';

/** A discount in whole percent, halves up; 0 where there is none to show. */
export function discountRate(dscntPc: number | undefined, slePc: number | undefined) {
  if (!dscntPc || !slePc || dscntPc < 0 || slePc < 0) return 0;
  // Divided last: 2,900 of 20,000 is 14.5, which 0.145 × 100 misses.
  return Math.round((dscntPc * 100) / slePc);
}

/** An amount with its thousands separated; nothing and minus nothing are "0". */
export const amount = (won: number | null | undefined) => (won || 0).commaFormat();

/** The same as a price within a sentence or a label. */
export const inWon = (value: number | null | undefined) => `${amount(value)}원`;

/** Adds up one number per entry; one that is missing counts 0. */
export const sumOf = <Entry>(entries: readonly Entry[] | undefined, number: (entry: Entry) => number | undefined) =>
  (entries ?? []).reduce((sum, entry) => sum + (number(entry) || 0), 0);
