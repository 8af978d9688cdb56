/*
 * Shows a full-screen sheet without a close button that asks for an update, and hands the press of
 * its button to the caller. It opens through its ref and watches the store to learn when another
 * sheet is open.
 */
import { useEffect, useRef } from 'react';
import { t } from '../core/i18n/Translator';
import { useAppSelector } from '../core/store/hooks';
import { useTheme } from '../core/theme/ThemeProvider';
import { SecondaryButton } from '../ui/buttons/SecondaryButton';
import { BottomModal, type BottomModalHandle } from '../ui/sheets/BottomModal';
import { NoticePage } from '../ui/sheets/NoticePage';

/** Covers an app that is older than the university's configuration allows. */
export function UpdateAppModal({ onPress }: { onPress: () => void }) {
  const { illustrations } = useTheme().theme.images;
  const modal = useRef<BottomModalHandle>(null);

  // It stays: a sheet that takes its place gives it back.
  const isSheetTaken = useAppSelector((state) => Boolean(state.config.isOpenModal));
  // Runs after mounting and at each change of isSheetTaken: it opens at once if no sheet is there,
  // and again when the other one has closed.
  useEffect(() => {
    if (!isSheetTaken) modal.current?.open();
  }, [isSheetTaken]);

  return (
    <BottomModal ref={modal} fullScreen disableCloseButton testID="UpdateAppModal">
      <NoticePage picture={illustrations.updateApp} title={t('update_modal_title')} text={t('update_modal_content')}>
        <SecondaryButton label={t('update_modal_button').toUpperCase()} onPress={onPress} />
      </NoticePage>
    </BottomModal>
  );
}
