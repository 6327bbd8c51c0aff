import './extensions';

/** A discount in percent, rounded; 0 without a discount. */
export function discountRate(dscntPc: number | undefined, slePc: number | undefined) {
  if (!dscntPc || !slePc || dscntPc < 0 || slePc < 0) return 0;
  // Divides last to stay exact: 2,900 of 20,000 is 14.5 percent, but 0.145 × 100 gives a little less.
  return Math.round((dscntPc * 100) / slePc);
}

/** Writes an amount with commas. A missing amount, NaN and -0 give "0". */
export const amount = (won: number | null | undefined) => (won || 0).commaFormat();

/** Writes an amount with its currency. */
export const inWon = (value: number | null | undefined) => `${amount(value)}원`;

/** Adds up one number per entry; a missing number counts as 0. */
export const sumOf = <Entry>(entries: readonly Entry[] | undefined, number: (entry: Entry) => number | undefined) =>
  (entries ?? []).reduce((sum, entry) => sum + (number(entry) || 0), 0);
