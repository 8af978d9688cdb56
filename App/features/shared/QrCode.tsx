import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { drawSquares } from './drawSquares';
import { encodeQrCode, QR_MARGIN } from './encodeQrCode';

interface QrCodeProps {
  /** What whoever scans the code reads. */
  text: string;
  /** The side of the code, without the free ground around it. */
  size: number;
}

// Scanners want dark squares on a light ground, whatever the screen around them looks like.
const getStyles = ({ colors }: Theme) => ({
  dark: colors.black,
  ...StyleSheet.create({ panel: { backgroundColor: colors.white } }),
});

export function QrCode({ text, size }: QrCodeProps) {
  const styles = useStyles(getStyles);
  const rows = useMemo(() => encodeQrCode(text), [text]);
  if (!rows) return null;
  const side = (size * rows.length) / (rows.length - 2 * QR_MARGIN);
  return (
    <View style={styles.panel} accessible accessibilityRole="image" accessibilityLabel={t('degrees_qr_code')}>
      <Svg width={side} height={side} viewBox={`0 0 ${rows.length} ${rows.length}`}>
        <Path d={drawSquares(rows)} fill={styles.dark} />
      </Svg>
    </View>
  );
}
