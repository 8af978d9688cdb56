/*
 * Wraps a QR code in a bottom sheet that the parent opens and closes through a ref. The same
 * content, with optional close button, title and subtitle around the code, is placed either
 * directly in the sheet or inside a full-screen view. The part that draws the code is imported
 * lazily, so the box for it reserves its height beforehand.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/buttons/Button';
import { lazyComponent } from '../../ui/lazyComponent';
import { ErrorBoundary } from '../../ui/messages/ErrorBoundary';
import { BrandLineIcon } from '../../ui/pictures/BrandLineIcon';
import { ScreenViewModal } from '../../ui/screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';

// What makes the code is loaded with the first one.
const QrCode = lazyComponent(() => import('./QrCode'), 'QrCode');

interface QrCodeModalProps {
  ref?: Ref<BottomModalHandle>;
  /** What whoever scans the code reads. */
  url?: string;
  /**
   * Also names the sheet for screen readers; without it a general text for QR codes is used.
   */
  titleModal?: string;
  /** The side of the code. */
  size?: number;
  /**
   * The hint about scanning is shown unless this is explicitly false, unlike the close button,
   * which has to be asked for.
   */
  showSubtitle?: boolean;
  qrStyle?: StyleProp<ViewStyle>;
  fullScreen?: boolean;
  showButtonClose?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    surface: { backgroundColor: colors.base },
    close: { alignSelf: 'center', margin: dimensions.margin_l },
    title: { ...fonts.bold, color: colors.general_1 },
    code: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
    subtitle: {
      ...fonts.small,
      color: colors.general_2,
      textAlign: 'center',
      marginTop: dimensions.margin_xxl,
      marginHorizontal: dimensions.margin_xxl,
    },
  });

/** The sheet that shows a text as a QR code. */
export function QrCodeModal({
  ref,
  url,
  titleModal,
  size,
  showSubtitle = true,
  qrStyle,
  fullScreen = false,
  showButtonClose = false,
}: QrCodeModalProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  // Passes the parent's calls on to the inner sheet. The inner ref is read at the moment of the
  // call and not when the handle is made, which is why the empty dependency list is enough.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), close: () => modal.current?.close() }), []);

  // This is the side of the code alone. `QrCode` adds its margin on top, so the drawn panel comes
  // out larger than the minimum height set below.
  const side = size ?? dimensions.icon_size_qr;
  // Without a `url` the box stays empty but keeps its minimum height. The error boundary surrounds
  // the code only, so the title and the close button are outside it if drawing fails.
  const content = (
    <>
      {showButtonClose && (
        <Button
          icon={images.arrowResize}
          label={t('close')}
          onPress={() => modal.current?.close()}
          style={styles.close}
        />
      )}
      {!!titleModal && (
        <>
          <Text style={styles.title} accessibilityRole="header">
            {titleModal}
          </Text>
          <BrandLineIcon />
        </>
      )}
      <View style={[styles.code, { minHeight: side }, qrStyle]}>
        <ErrorBoundary>{!!url && <QrCode text={url} size={side} />}</ErrorBoundary>
      </View>
      {showSubtitle && <Text style={styles.subtitle}>{t('degrees_qr_code_scanner')}</Text>}
    </>
  );
  // Both the sheet and the full-screen view get the base colour, so the ground is the same in
  // either form.
  return (
    <BottomModal
      ref={modal}
      fullScreen={fullScreen}
      containerStyle={styles.surface}
      accessibilityLabel={titleModal ?? t('degrees_qr_code')}
      testID="QrCodeModal"
    >
      {fullScreen ? (
        <ScreenViewModal fullScreen style={styles.surface}>
          {content}
        </ScreenViewModal>
      ) : (
        content
      )}
    </BottomModal>
  );
}
