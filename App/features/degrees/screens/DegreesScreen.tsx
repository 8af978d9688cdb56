/*
 * Lists the degrees from the store with a row of chips that narrows them to one type of document.
 * Gaining focus triggers the request when no types are stored, and the filter then works on the
 * list already held, without asking the service again. Tapping a card passes the whole degree on
 * to the detail screen, so that one need not look it up.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { DegreeCard } from '../components/DegreeCard';
import DegreesActions from '../degreesSlice';

/**
 * Vertical margins add up in React Native, so half of margin_s above and below each card leaves
 * one full margin_s between two of them.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    chips: { marginTop: dimensions.margin_m - dimensions.margin_s / 2, marginBottom: dimensions.margin_s },
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
  });

/** The person's degree certificates, all or those of one type. */
export function DegreesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  // The first 'degrees' names the slice, the second the field in it.
  const { degrees, degreeTypes, loading, isServiceError } = useSlice(
    'degrees',
    'degrees',
    'degreeTypes',
    'loading',
    'isServiceError',
  );
  // Null stands for all types and is also the tid of the first chip.
  const [type, setType] = useState<string | null>(null);

  useOnlineFocus(() => {
    // After a failed first request or a refusal the types are still null, so coming back to the
    // screen tries again. A list whose degrees carry no type gives [], which is not asked for
    // again.
    if (!degreeTypes) dispatch(DegreesActions.degreesRequest());
  });

  // A list that is already here stays visible without a connection.
  const isOffline = !isConnected && !degrees;
  // The second half covers the first render, before the request has set loading: no list and no
  // error means that an answer is still due. After a failure isServiceError is true, so loading
  // ends and 'failed' can show.
  const isLoading = !isOffline && (loading || (!degrees && !isServiceError));
  // The filtered list is handed over as one single page. Should a tap report no chip, the default
  // in onPressTag brings the choice back to null, and with it all degrees.
  return (
    <PublishedList
      newPage={degrees?.filter(({ tipo_documento }) => !type || tipo_documento === type) ?? []}
      hasMorePages={false}
      isAnswered={!!degrees}
      isLoading={isLoading}
      message={isOffline ? 'offline' : isLoading ? undefined : isServiceError ? 'failed' : 'empty'}
      header={
        <>
          <ServiceHeader />
          {degreeTypes && (
            <View style={styles.chips}>
              <BasicTags
                tags={[{ tid: null, name: t('degrees_all_types') }, ...degreeTypes]}
                activeTags={[type]}
                onPressTag={([chosen = null]) => setType(chosen)}
                allowMultipleSelection={false}
                allowDeselectAll={false}
                accesibilityLabel={t('document_type')}
              />
            </View>
          )}
        </>
      }
      renderItem={(degree) => (
        <DegreeCard
          data={degree}
          onPress={() => navigation.navigate(ScreenCodes.academic.degrees.detail, { data: degree, webview })}
          style={styles.card}
        />
      )}
      emptyMessage={<ErrorMessage />}
    />
  );
}
