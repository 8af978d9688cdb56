import type { Theme } from './Theme';

/** The colours of a chart's parts, which begin again after the last. */
export const graphColors = ({ colors }: Theme): string[] => [
  colors.graph_1,
  colors.graph_2,
  colors.graph_3,
  colors.graph_4,
  colors.graph_5,
  colors.graph_6,
  colors.graph_7,
  colors.graph_8,
];
