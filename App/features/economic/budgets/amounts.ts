import type { Amount } from './BudgetsApi';

export const isKnown = (amount: Amount): boolean => amount !== undefined && amount !== null && amount !== '';

/** The fraction that one amount is of another, and nothing of an amount of 0. */
export const shareOf = (part: Amount, whole: Amount): number => (Number(whole) ? Number(part) / Number(whole) || 0 : 0);

/** Warns of an amount that runs out. */
export function getPercentColor(
  share: number,
  colors: Record<'status_red' | 'status_yellow' | 'status_green', string>,
): string {
  if (share <= 0.2) return colors.status_red;
  return share <= 0.5 ? colors.status_yellow : colors.status_green;
}
