/*
 * Draws a bar that changes its look when full: green with a gradient below 1, plain red from 1 on,
 * unless the caller gives other colours.
 */
import { useTheme } from '../../../core/theme/ThemeProvider';
import { PercentBar } from '../../../ui/indicators/PercentBar';

interface AutoColorPercentBarProps {
  /** The fraction filled. */
  percent: number;
  label?: string;
  initialColor?: string;
  /** Once it is full. */
  finalColor?: string;
}

export function AutoColorPercentBar({ percent, label, initialColor, finalColor }: AutoColorPercentBarProps) {
  const { colors } = useTheme().theme;
  // Overfull counts as full too: 1.2 gives the final colour.
  const isFull = percent >= 1;
  return (
    <PercentBar
      percent={percent}
      label={label}
      color={isFull ? (finalColor ?? colors.status_red) : (initialColor ?? colors.status_green)}
      useGradient={!isFull}
      testID="PercentBar"
    />
  );
}
