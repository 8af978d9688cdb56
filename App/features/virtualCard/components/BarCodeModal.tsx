/*
 * Puts one barcode on a full-screen sheet that the parent opens and closes through a ref. The
 * parent's handle and the close button both go through an inner ref to the sheet, so the two ways
 * of closing end in the same call. The data and the width reach the barcode as the parent gave
 * them.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { ScreenViewModal } from '../../../ui/screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { BarCode } from './BarCode';

interface BarCodeModalProps {
  ref?: Ref<BottomModalHandle>;
  data: string;
  width: number;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    surface: { backgroundColor: colors.base },
    close: { alignSelf: 'center', margin: dimensions.margin_l },
    code: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  });

/** The barcode on a page of its own, to be scanned. */
export function BarCodeModal({ ref, data, width }: BarCodeModalProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The sheet needs a ref of its own, because the close button must work even where the parent
  // passes no `ref`.
  const modal = useRef<BottomModalHandle>(null);
  // The functions read `modal.current` when they are called, so the empty dependency list can't
  // tie them to an old sheet. Before the sheet is mounted they do nothing.
  useImperativeHandle(ref, () => ({ open: () => modal.current?.open(), close: () => modal.current?.close() }), []);
  return (
    <BottomModal
      ref={modal}
      fullScreen
      disableCloseButton
      containerStyle={styles.surface}
      accessibilityLabel={t('barcode_tag')}
      testID="BarCodeModal"
    >
      <ScreenViewModal fullScreen style={styles.surface}>
        <Button
          icon={images.arrowResize}
          label={t('close')}
          onPress={() => modal.current?.close()}
          style={styles.close}
        />
        <View style={styles.code}>
          <BarCode data={data} width={width} />
        </View>
      </ScreenViewModal>
    </BottomModal>
  );
}
