import { useTheme } from '../../core/theme/ThemeProvider';

const HEIGHT = 1 / 18;

export const curveHeight = (width: number): number => width * HEIGHT;

/** The curved lower edge of a block on the university's colour, as wide as the screen. */
export function CurveShape({ width }: { width: number }) {
  const { colors, images } = useTheme().theme;
  return <images.universityMenuCurve width={width} height={curveHeight(width)} fill={colors.primary} />;
}
