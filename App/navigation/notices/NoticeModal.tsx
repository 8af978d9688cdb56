/*
 * Steps through a list of notices inside one bottom sheet, with the index as the only record of
 * how far the person has come. Becoming visible merely marks the modal as waiting; it opens when
 * no other sheet is open and nobody is typing. An answer moves on or closes, then opens the store
 * or calls the host, and finally appends the notice's id to the device preferences. Skipping moves
 * on without storing anything.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { openStore } from '../../core/appShop';
import { t } from '../../core/i18n/Translator';
import { errorLog } from '../../core/logs';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import type { Notice } from '../../core/user/userSlice';
import { isTyping } from '../../platform/isTyping';
import { DevicePreferences } from '../../platform/preferences';
import { Button } from '../../ui/buttons/Button';
import { SecondaryButton } from '../../ui/buttons/SecondaryButton';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import { NoticePage } from '../../ui/sheets/NoticePage';

const STORE_KEY = 'MARKETS';

/** A second press so soon after the first isn't meant for the notice that has come meanwhile. */
const DOUBLE_PRESS = 300;

export interface NoticeModalProps {
  isVisible: boolean;
  notice?: readonly Notice[] | null;
  /**
   * Adds the skip button, and is also the condition for onPress to be called at all.
   */
  showButtonClose?: boolean;
  onModalHide?: () => void;
  /** The notice at the index was answered, and its key names a place in the app. */
  onPress?: (index: number) => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    skip: { alignSelf: 'center', justifyContent: 'center', padding: dimensions.margin_s },
  });

/**
 * Appends the id to the stored JSON list: '[12]' and 7 give '[12,7]'. Nothing stored, broken JSON
 * or a value that isn't an array starts a new list, so null and 7 give '[7]'.
 */
function addNotice(stored: string | null, nid: Notice['nid']): string {
  let checked: unknown;
  try {
    checked = stored && JSON.parse(stored);
  } catch (error) {
    errorLog('CheckedNotices', error);
  }
  return JSON.stringify([...(Array.isArray(checked) ? checked : []), nid]);
}

/** Shows the university's notices one after the other. */
export function NoticeModal({ isVisible, notice, showButtonClose, onModalHide, onPress }: NoticeModalProps) {
  const { illustrations } = useTheme().theme.images;
  const styles = useStyles(getStyles);
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const isSheetTaken = useAppSelector((state) => Boolean(state.config.isOpenModal));
  const modal = useRef<BottomModalHandle>(null);
  const [index, setIndex] = useState(0);
  const shown = notice?.[index];

  // Nobody has asked for a notice, so it waits until it takes the place of nothing.
  const isWaiting = useRef(false);
  // This effect has to stay above the next one. Effects run in order, and the next one reads the
  // flag that is set here.
  useEffect(() => {
    isWaiting.current = isVisible;
    if (!isVisible) modal.current?.close();
  }, [isVisible]);
  useEffect(() => {
    if (!isWaiting.current || isSheetTaken || isTyping()) return;
    // Cleared before opening, so that the sheet's own opening and closing, which change
    // isSheetTaken too, don't open it a second time.
    isWaiting.current = false;
    modal.current?.open();
  }, [isVisible, isSheetTaken]);

  // Goes on to the next notice if there is one, else closes the sheet. With force it closes even
  // when notices are left.
  const close = (force = false) => {
    if (!force && notice && index < notice.length - 1) setIndex(index + 1);
    else modal.current?.close();
  };
  const lastPress = useRef(0);
  const answer = () => {
    const sincePress = Date.now() - lastPress.current;
    // Ignored presses move the time as well: of presses at 1000, 1200 and 1400 only the first
    // counts.
    lastPress.current = Date.now();
    if (!shown || sincePress < DOUBLE_PRESS) return;
    // A notice with a key leads somewhere else, so the remaining ones are given up. The new index
    // takes effect with the next render, which is why index and shown below still mean the
    // answered notice.
    close(Boolean(shown.text_clave));
    if (shown.text_clave === STORE_KEY) {
      if (appConfig) openStore(appConfig);
    } else if (showButtonClose) {
      onPress?.(index);
    }
    DevicePreferences.update('checked_notices', (stored) => addNotice(stored, shown.nid)).catch((error: unknown) =>
      errorLog('CheckedNotices', error),
    );
  };

  return (
    <BottomModal ref={modal} fullScreen onModalHide={onModalHide} testID="NoticeModal">
      <NoticePage
        picture={illustrations.notice}
        title={shown?.title}
        titleLines={2}
        text={shown?.description}
        textLines={3}
      >
        <SecondaryButton label={shown?.text ?? ''} onPress={answer} />
        {showButtonClose && (
          <Button label={t('onboarding_skip_button_label')} onPress={() => close()} style={styles.skip} />
        )}
      </NoticePage>
    </BottomModal>
  );
}
