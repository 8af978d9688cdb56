import JsBarcode from 'jsbarcode';
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { drawSquares } from '../../shared/drawSquares';

interface BarCodeProps {
  data: string;
  /** The widest that the barcode may be: a longer one has narrower bars. */
  width: number;
}

const BAR_WIDTH = 2;
/** Scanners can't tell narrower bars apart. */
const MIN_BAR_WIDTH = 0.5;
/** How many bars wide the free ground on both sides has to be, or scanners miss the code. */
const MARGIN = 10;

/** Which of the code's places are dark; nothing for a text that a barcode can't hold. */
function encode(text: string): boolean[] | undefined {
  const target: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(target, text, { format: 'CODE128' });
  } catch {
    return undefined;
  }
  const margin = Array<boolean>(MARGIN).fill(false);
  const bars = target.encodings?.flatMap(({ data }) => [...data].map((bar) => bar === '1'));
  return bars && [...margin, ...bars, ...margin];
}

// Scanners want dark bars on a light ground, whatever the screen around them looks like.
const getStyles = ({ colors, dimensions, fonts }: Theme) => ({
  dark: colors.black,
  ...StyleSheet.create({
    panel: { backgroundColor: colors.white, paddingVertical: dimensions.margin_m, gap: dimensions.margin_s },
    text: {
      ...fonts.titiliumweb_semi_bold_13,
      color: readableColor(colors.general_1, colors.white),
      textAlign: 'center',
    },
  }),
});

export function BarCode({ data, width }: BarCodeProps) {
  const { size_68: height } = useTheme().theme.dimensions;
  const styles = useStyles(getStyles);
  const bars = useMemo(() => encode(data), [data]);
  const isReadable = !!bars && width / bars.length >= MIN_BAR_WIDTH;
  return (
    <View style={[styles.panel, { maxWidth: width }]}>
      {isReadable && (
        <View accessible accessibilityRole="image" accessibilityLabel={t('barcode_tag')}>
          <Svg
            width={Math.min(bars.length * BAR_WIDTH, width)}
            height={height}
            viewBox={`0 0 ${bars.length} 1`}
            preserveAspectRatio="none"
          >
            <Path d={drawSquares([bars])} fill={styles.dark} />
          </Svg>
        </View>
      )}
      <Text style={styles.text}>{data}</Text>
    </View>
  );
}
