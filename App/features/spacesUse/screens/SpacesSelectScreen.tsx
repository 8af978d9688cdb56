/*
 * Lets a person name a workplace by typing or by scanning, then opens its detail screen. The
 * search bar and the scanner modal both end in `open`, so either text gets the same treatment.
 * Nothing is looked up here; the text goes on as the `id` of the detail route.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { ScanQr } from '../components/ScanQr';
import { ScanQrModal } from '../components/ScanQrModal';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ search: { marginVertical: dimensions.margin_m } });

/** Where a workplace is named by its code, its name or its QR code. */
export function SpacesSelectScreen() {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Empty until the modal has mounted, hence the optional call when the scan button is pressed.
  const scanner = useRef<Pick<BottomModalHandle, 'open'>>(null);
  /** A step back from the workplace leads to where this screen was opened. */
  const open = (text: string) => {
    // A text of blanks alone leaves the person on this screen, and " A12 " opens "A12".
    const id = text.trim();
    if (!id) return;
    // Must come before `navigate`: it takes this screen away first, and the detail then opens on
    // top of the one before. The other way round, it would close the detail that was just opened.
    navigation.goBack();
    navigation.navigate(ScreenCodes.services.spacesUse.detail, { id });
  };
  return (
    <ScreenView>
      <KeyboardScrollView>
        <Header title={t('spaces_selected_title')} />
        <ShadowSearchBar placeHolder={t('search_name_qr_placeholder')} onSubmit={open} style={styles.search} />
        <ScanQr onPress={() => scanner.current?.open()} />
      </KeyboardScrollView>
      <ScanQrModal ref={scanner} onScanSpace={open} />
    </ScreenView>
  );
}
