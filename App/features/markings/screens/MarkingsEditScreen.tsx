/*
 * Shows the editor for the marking handed over in the screen's parameters and sends its correction
 * or removal to the store. The marking is identified by its original instant throughout, also when
 * a new date is chosen. A deletion first goes through a confirmation.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Header } from '../../../ui/headers/Header';
import { useChange, useIsUnderway } from '../../../ui/hooks/useChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { DeleteModal, type DeleteModalHandle } from '../../../ui/sheets/DeleteModal';
import { useMenuEntry } from '../../shared/menuEntry';
import { MarkingsEditDay } from '../components/MarkingsEditDay';
import MarkingsActions, { MARKING_CHANGES, MarkingsTypes } from '../markingsSlice';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ editor: { margin: dimensions.margin_m } });

/** Changes or deletes one marking, as far as the back end allows it. */
export function MarkingsEditScreen() {
  const styles = useStyles(getStyles);
  const { data } = useParameters<'MARKINGS_EDIT'>();
  const { goBack } = useNavigation();
  // `originalDate` ties this to edits of the marking on show, so the outcome of another marking's
  // edit doesn't close the screen.
  const correction = useChange({
    onSuccess: goBack,
    requests: [{ type: MarkingsTypes.MARKINGS_EDIT_REQUEST, originalDate: data.fecha_marcaje }],
  });
  // Unlike a correction, a removal also leaves the screen when its outcome is in doubt, since the
  // marking may be gone already.
  const removal = useChange({
    onSuccess: goBack,
    onDoubt: goBack,
    requests: [{ type: MarkingsTypes.MARKINGS_DELETE_REQUEST, date: data.fecha_marcaje }],
  });
  // Covers every kind of marking change, wherever it was sent from, so saving is held as busy
  // during those too.
  const loadingEdit = useIsUnderway(...MARKING_CHANGES);
  const deleteModal = useRef<DeleteModalHandle>(null);
  // Nothing is sent until the modal calls back.
  const askToDelete = () =>
    deleteModal.current?.open(t('markings_delete_warning'), () =>
      removal.send(MarkingsActions.markingsDeleteRequest(data.fecha_marcaje)),
    );

  // Deleting is offered only if `borrar` is the string 'true'; a boolean doesn't count.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <Header title={useMenuEntry()?.title ?? undefined} />
        <MarkingsEditDay
          marking={data}
          onPressSave={(date, type) =>
            correction.send(MarkingsActions.markingsEditRequest(date, type, data.fecha_marcaje))
          }
          onDelete={data.borrar === 'true' ? askToDelete : undefined}
          isSaving={loadingEdit}
          style={styles.editor}
        />
      </ScrollView>
      <DeleteModal ref={deleteModal} />
      {loadingEdit && <Loading />}
    </ScreenView>
  );
}
