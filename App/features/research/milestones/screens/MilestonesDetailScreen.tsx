/*
 * Shows one milestone with its files and lets them be downloaded, replaced, added and deleted. The
 * milestone comes from the route parameters and is not read from the store. Upload and deletion
 * each run through a hook that follows the request, and both go back once the change has succeeded
 * or its outcome is in doubt. A sheet for the upload and a question before deletion stand between
 * the press and the request.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { Header } from '../../../../ui/headers/Header';
import { useChange } from '../../../../ui/hooks/useChange';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { BouncesView } from '../../../../ui/lists/BouncesView';
import { Loading } from '../../../../ui/messages/Loading';
import { ScreenView } from '../../../../ui/screens/ScreenView';
import { DeleteModal, type DeleteModalHandle } from '../../../../ui/sheets/DeleteModal';
import DownloadsActions from '../../../shared/downloads/downloadsSlice';
import { useFileUpload } from '../../../shared/uploads/useFileUpload';
import { MilestoneCard } from '../components/MilestoneCard';
import { MilestoneFiles } from '../components/MilestoneFiles';
import type { Code, MilestoneFile } from '../MilestonesApi';
import MilestonesActions, { MilestonesTypes } from '../milestonesSlice';

/**
 * The card already has half of margin_s above it. Taking that off here makes the visible distance
 * exactly margin_m.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions.margin_l },
    milestone: { marginTop: dimensions.margin_m - dimensions.margin_s / 2 },
    upload: { margin: dimensions.margin_m },
  });

/** A milestone, whose files are kept here. Only the list has it anew, so each change leads back. */
export function MilestonesDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { milestone, webview } = useParameters<'MILESTONES_DTL'>();
  const isOpeningFile = useAppSelector((state) => state.downloads.loading);
  // A tuple, so that it can be spread as the leading arguments of both request creators. In the
  // sheet's key it is joined by a comma: project 12, milestone 7 and file 3 give "milestone 12,7
  // 3", and a new file gives "milestone 12,7 undefined". Each file thus has a key of its own.
  const key = [milestone.proyecto?.codigo_proyecto, milestone.codigo_hito] as const;
  const [projectId, milestoneId] = key;
  // Names the request by type, project and milestone. The file code is left out here and goes with
  // the action.
  const upload = useFileUpload({
    requests: [{ type: MilestonesTypes.MILESTONES_UPLOAD_FILE_REQUEST, projectId, milestoneId }],
    success: t('toast_success'),
    failure: t('upload_error'),
    onSuccess: navigation.goBack,
    onDoubt: navigation.goBack,
  });
  // The modal is opened through this handle, which is null until it has been mounted.
  const question = useRef<DeleteModalHandle>(null);
  const removal = useChange({
    requests: [{ type: MilestonesTypes.MILESTONES_DELETE_FILE_REQUEST, projectId, milestoneId }],
    success: t('toast_success'),
    failure: t('delete_error'),
    onSuccess: navigation.goBack,
    onDoubt: navigation.goBack,
  });

  // Null and missing count as no files. That hides the list and gives the button its wording for a
  // first file.
  const files = milestone.archivos_hito ?? [];
  // Either change blocks both: the file callbacks are withheld, the button is inactive and the
  // loading sign appears. A file that is being opened shows the sign but blocks neither.
  const isChanging = upload.isRunning || removal.isRunning;
  // What is typed or asked about another file meanwhile would lose its screen when the change has succeeded.
  const openSheet = (code?: Code) =>
    upload.open(`milestone ${key} ${code}`, (file) =>
      MilestonesActions.milestonesUploadFileRequest(file, ...key, code),
    );
  // Nothing is sent until the modal calls the function given to it. The description, or else the
  // file name, goes along with the request.
  const askToDelete = ({ parametros, descripcion, nombre }: MilestoneFile) =>
    question.current?.open(t('service_commissions_title_file_delete_modal'), () =>
      removal.send(
        MilestonesActions.milestonesDeleteFileRequest(...key, parametros?.codigo_archivo),
        descripcion || nombre,
      ),
    );
  // Just the exact "N" removes the button for a further file; a missing flag keeps it, and the
  // files already there can still be replaced. Its onPress is wrapped so that the press event is
  // not taken for a file code.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <Header title={webview?.title ?? undefined} />
        <View style={styles.milestone}>
          <MilestoneCard data={milestone} />
        </View>
        {files.length > 0 && (
          <MilestoneFiles
            files={files}
            onPressDownload={(file) => dispatch(DownloadsActions.downloadWaitingFileRequest(file, 'INVESTIGATION'))}
            onPressUpload={isChanging ? undefined : openSheet}
            onPressDelete={isChanging ? undefined : askToDelete}
          />
        )}
        {milestone.activo_variosficheros !== 'N' && (
          <FullButton
            title={t(files.length > 0 ? 'milestones_upload_button' : 'milestones_upload_button_first')}
            isActive={!isChanging}
            onPress={() => openSheet()}
            style={styles.upload}
          />
        )}
      </ScrollView>
      {upload.sheet}
      <DeleteModal ref={question} />
      {(isChanging || isOpeningFile) && <Loading />}
    </ScreenView>
  );
}
