/*
 * Ties a sheet that is opened and closed by calls to a boolean that the caller holds.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';

export interface NoticeProps {
  isVisible: boolean;
  /** Called however the notice goes away. */
  close: () => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { alignItems: 'center', gap: dimensions.margin_m, paddingTop: dimensions.margin_m } });

/** A sheet that is open while the store says so. */
export function NoticeSheet({
  isVisible,
  close,
  testID,
  children,
}: NoticeProps & { testID: string; children: ReactNode }) {
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  // Runs on mount too, where a false value asks a sheet that was never opened to close. When the
  // person hides the sheet, `onModalHide` has the caller lower the flag; otherwise it would stay
  // true and the next notice couldn't open it.
  useEffect(() => {
    if (isVisible) modal.current?.open();
    else modal.current?.close();
  }, [isVisible]);
  return (
    <BottomModal ref={modal} onModalHide={close} testID={testID}>
      <View style={styles.content}>{children}</View>
    </BottomModal>
  );
}
