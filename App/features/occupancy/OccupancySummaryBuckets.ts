import type { OccupancySummary } from './GroupOccupancyApi';

export interface OccupancyBucket {
  /** The bounds in per cent of the groups that its card leads to. */
  lower: number;
  upper: number;
  /** Absent for all groups. */
  range?: {
    label: string;
    /** How much of the card's ring is filled. */
    percent: number;
    count: keyof OccupancySummary;
  };
}

export const OccupancySummaryBuckets: readonly OccupancyBucket[] = [
  { lower: 100, upper: 100, range: { label: '= 100%', percent: 1, count: 'ocupacion100' } },
  { lower: 90, upper: 100, range: { label: '> 90%', percent: 0.9, count: 'ocupacion90' } },
  { lower: 0, upper: 10, range: { label: '< 10%', percent: 0.1, count: 'ocupacion10' } },
  { lower: 0, upper: 100 },
];
