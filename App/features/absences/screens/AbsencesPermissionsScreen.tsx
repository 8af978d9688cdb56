/*
 * Shows how much leave is left as a paged list of cards, with a way to the breakdown above it and
 * a button for new requests. `usePagedRequest` ties together the question, the dispatch that asks
 * for one page and the `summary` entry of the slice where the answer arrives. Its whole result is
 * spread into both the list and the add button, so the two work from the same paging state.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import AbsencesPermissionsActions from '../absencesPermissionsSlice';
import { AbsencesPermissionsCard } from '../components/AbsencesPermissionsCard';
import { AddRequestButton } from '../components/AddRequestButton';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { margin: dimensions.margin_m, marginBottom: dimensions.margin_s, gap: dimensions.margin_m },
    title: { ...fonts.roboto_medium_18, color: colors.general_1 },
  });

/** How much leave an employee has left, of each type. */
export function AbsencesPermissionsScreen() {
  const dispatch = useAppDispatch();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  // Passed on as a route param, so that the filters screen works with the same menu entry as this
  // one.
  const webview = useMenuEntry();
  const { summary, changeCount } = useSlice('absencesPermissions', 'summary', 'changeCount');
  // The count is the whole question: when it goes from 3 to 4, the summary is a new question
  // although nothing else has changed. The callback ignores the question and needs only the page
  // number.
  const pages = usePagedRequest(
    { changeCount },
    (_all, page) => dispatch(AbsencesPermissionsActions.absencesPermissionsRequest(page)),
    summary,
  );
  // The breakdown button and the title need an answer with at least one item; before that, or with
  // an empty `newPage`, the header is `ServiceHeader` alone.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          {pages.isAnswered && pages.newPage.length > 0 && (
            <View style={styles.head}>
              <Button
                icon={images.list}
                label={t('absences_permissions_see_breakdown_all')}
                iconLeft={images.chevronRight}
                onPress={() => navigation.navigate(ScreenCodes.rrhh.absencesPermissions.filters, { webview })}
              />
              <Text style={styles.title} accessibilityRole="header">
                {t('absences_permissions_holidays_label')}
              </Text>
            </View>
          )}
        </>
      }
      renderItem={(item) => <AbsencesPermissionsCard data={item} />}
      emptyMessage={<ErrorMessage title={t('training_empty')} />}
      paddingBottom={dimensions.size_80}
    >
      <AddRequestButton {...pages} />
    </PublishedList>
  );
}
