import type { ViewProps } from 'react-native';

/** For screen readers: a share with a label is a progress bar, one without is written beside it and only decorates. */
export const progressProps = (part: number, label?: string): ViewProps =>
  label
    ? {
        accessible: true,
        accessibilityRole: 'progressbar',
        accessibilityLabel: label,
        'aria-valuemin': 0,
        'aria-valuemax': 100,
        'aria-valuenow': Math.round(part * 100),
      }
    : { 'aria-hidden': true };
