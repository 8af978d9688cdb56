/*
 * Shows one course, chosen by the id and status among the screen's parameters. The key made of
 * these two drives the request and also guards what is drawn, because the slice holds a single
 * course that an earlier visit may have left there. Below the content come the editions for an
 * available course, or the steps of the handling for a requested one.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { TrainingAvailableEditions } from '../components/TrainingAvailableEditions';
import { TrainingContent } from '../components/TrainingContent';
import { TrainingRequestNotification } from '../components/TrainingRequestNotification';
import TrainingActions, { detailKeyOf } from '../trainingSlice';
import { useTrainingRequest } from '../useTrainingRequest';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { padding: dimensions.margin_m, gap: dimensions.margin_m } });

/** One course that one can ask for, or has asked for. */
export function TrainingDetailScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { id, status, webview } = useParameters<'TRAINING_DTL'>();
  const { trainingDetail, detailKey, loadingDetail, isDetailServiceError, changeCount } = useSlice(
    'training',
    'trainingDetail',
    'detailKey',
    'loadingDetail',
    'isDetailServiceError',
    'changeCount',
  );
  const isOpeningDocument = useAppSelector((state) => state.downloads.loading);
  const key = detailKeyOf(status, id);
  // If the store still holds "Requested 7" while this screen is for "Available 7", the keys differ
  // and nothing is drawn until the right course arrives.
  const training = detailKey === key ? trainingDetail : null;
  const connection = useDetailRequest(key, {
    isHere: !!training,
    request: () => dispatch(TrainingActions.trainingDetailRequest(status, id)),
    isRenewed: true,
  });
  // The count moves once a place has been asked for, or may have been. The key is the same on
  // reloading, so the reducer keeps the old course visible meanwhile.
  useOnChange(changeCount, connection.reload);
  // For a requested course the id is a request code, which must not be sent as a course code. That
  // is why place.ask is handed on in the Available branch alone, and there it is withheld when
  // solicitable is 'N'.
  const place = useTrainingRequest(id);
  return (
    <DetailScreen
      {...connection}
      title={webview?.title}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      isBusy={isOpeningDocument}
      over={place.sheet}
    >
      {training && (
        <View style={styles.content}>
          <TrainingContent data={training} status={status} showAll />
          {status === 'Available' && (
            <TrainingAvailableEditions
              editions={training.ediciones}
              onPressRequest={training.solicitable === 'N' ? undefined : place.ask}
              isWaiting={place.isRunning}
            />
          )}
          {status === 'Requested' &&
            (training.tramitadores ?? []).map((step, index) => (
              <TrainingRequestNotification key={index} notification={step} />
            ))}
        </View>
      )}
    </DetailScreen>
  );
}
