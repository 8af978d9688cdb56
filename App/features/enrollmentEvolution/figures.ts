import type { Figure } from './EnrollmentEvolutionApi';

const isMissing = (figure: Figure | undefined) => figure === null || figure === undefined || figure === '';

/** The number behind a figure; 0 when there is none. */
function numberOf(figure: Figure | undefined): number {
  const value = Number.parseFloat(String(figure)) || 0;
  return String(figure).includes('K') ? value * 1000 : value;
}

export const isSet = (figure: Figure | undefined): boolean => numberOf(figure) !== 0;

/** Which part of the total a figure is. Without a total each is the whole, and without a figure there is no part. */
export function partOf(total: Figure | undefined, figure: Figure | undefined): number | undefined {
  if (isMissing(figure)) return undefined;
  return isSet(total) ? numberOf(figure) / numberOf(total) : 1;
}
