/*
 * Shows the camera's picture behind a square marker and gives `onScan` straight to the scanner,
 * without looking at the text itself. The permission decides the body: a refusal puts a button to
 * the app's settings in place of the picture.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { serviceErrorLog } from '../../../core/logs';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { CodeScanner, useCamera } from '../../../platform/CodeScanner';
import { openAppSettings } from '../../../platform/links';
import { FullButton } from '../../../ui/buttons/FullButton';

/**
 * `picture` is taken out of the layout, so the marker is what `camera` centres.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    text: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center', margin: dimensions.margin_l },
    settings: { marginHorizontal: dimensions.margin_m },
    camera: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
    picture: StyleSheet.absoluteFill,
    marker: {
      width: dimensions.image_xxxl,
      height: dimensions.image_xxxl,
      borderWidth: dimensions.border_l,
      borderRadius: dimensions.border_radius_large,
      borderColor: colors.secondary,
    },
  });

/** The camera's picture, with a square in which the code belongs. */
export function ScannerPage({ onScan }: { onScan: (text: string) => void }) {
  const styles = useStyles(getStyles);
  // Compared with `false` below, so a value that is neither true nor false shows the dark area and
  // the marker, without the scanner and without the settings button.
  const isAllowed = useCamera();
  return (
    <>
      <Text style={styles.text}>{t('qr_subtitle_button')}</Text>
      {isAllowed === false ? (
        <FullButton
          title={t('downloads_modal_settings_button')}
          onPress={() => openAppSettings().catch(serviceErrorLog)}
          style={styles.settings}
        />
      ) : (
        <View style={styles.camera}>
          {isAllowed && <CodeScanner onScan={onScan} style={styles.picture} />}
          <View style={styles.marker} pointerEvents="none" />
        </View>
      )}
    </>
  );
}
