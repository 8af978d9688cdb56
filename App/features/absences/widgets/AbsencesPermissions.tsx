/*
 * Draws leave balances as rows of cards, one row for each collective, inside a widget.
 * `useWidgetRequest` is given the dispatch, the answer is read from `widgetData` in the slice, and
 * each group in it becomes a `WidgetRow`. Loading, failure and emptiness go through the same row
 * component, fed by a single nameless group. Pressing a card opens the detail screen for the
 * collective and the type of leave of that card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { Card } from '../../../ui/cards/Card';
import { useLargeLetters } from '../../../ui/hooks/useLetterScale';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import AbsencesPermissionsActions, {
  type AbsenceWidgetGroup,
  type AbsenceWidgetRow,
} from '../absencesPermissionsSlice';
import { CollectiveName } from '../components/CollectiveName';
import { nameOf } from '../nameOf';

/**
 * `main` is the key by which this service is found among the menu screens; `detail` is where a
 * pressed card leads.
 */
const { main, detail } = ScreenCodes.rrhh.absencesPermissions;

/** One row, for what is told in place of the cards. */
const NO_GROUPS: AbsenceWidgetGroup[] = [{ name: '', absences: [] }];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    nextGroup: { marginTop: dimensions.margin_m },
    collective: { marginHorizontal: dimensions.margin_m },
    card: { width: dimensions.size_196, margin: dimensions.margin_s / 2 },
    wideCard: { width: dimensions.size_264 },
    title: { ...fonts.medium, color: colors.general_1, flexGrow: 1, marginBottom: dimensions.margin_s },
    count: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
  });

/**
 * The `Text` of the name stays even when there is no name, because its `flexGrow` is what can take
 * up spare height above the two counts. Names are cut after three lines.
 */
function CardContent({ row }: { row: AbsenceWidgetRow }) {
  const styles = useStyles(getStyles);
  const { nombre_ausencia, ejercicio, disponibles, pendientes } = row;
  return (
    <>
      <Text style={styles.title} numberOfLines={3}>
        {!!nombre_ausencia && nameOf(nombre_ausencia, ejercicio)}
      </Text>
      <Text style={styles.count}>{writeCount(disponibles, 'absences_permissions_enjoyed')}</Text>
      <Text style={styles.count}>{writeCount(pendientes, 'absences_permissions_remaining')}</Text>
    </>
  );
}

/** How much leave an employee has left, in a row for each collective. */
export function AbsencesPermissions({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // With large letters `wideCard` comes second in the style array, so its width replaces that of
  // `card` while the margin stays.
  const hasLargeLetters = useLargeLetters();
  const { widgetData, changeCount } = useSlice('absencesPermissions', 'widgetData', 'changeCount');
  // Missing groups without an error mean that the answer is still awaited. An empty array is
  // already an answer, so it must not be treated as loading.
  const { newPage: groups, isServiceError } = widgetData;
  // The fallback to an empty object keeps the destructuring from throwing when there are no menu
  // screens or none has this key; `id` and `title` are then undefined in the params of the detail
  // screen.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};
  // The count serves as the key of the request, written as a string: a change from 3 to 4 turns
  // "3" into "4".
  useWidgetRequest(() => dispatch(AbsencesPermissionsActions.widgetDataRequest()), String(changeCount));

  // Missing and empty groups both fall back to `NO_GROUPS`, whose one row has no absences and so
  // leaves room for the placeholder or the text. A collective is named only when there are
  // several: one group has no heading, two groups have one each, and the second also gets the top
  // margin. A card without a row shows the placeholder and gets no `onPress`, since there would be
  // nothing to navigate to.
  return (
    <View testID="AbsencesPermissions">
      {(groups?.length ? groups : NO_GROUPS).map(({ name, absences }, index, { length }) => (
        <View key={index} style={index > 0 && styles.nextGroup}>
          {length > 1 && <CollectiveName name={name} style={styles.collective} />}
          <WidgetRow
            items={absences}
            isLoading={!groups && !isServiceError}
            emptyText={t(isServiceError ? 'service_error_description' : 'data_empty')}
            drawsAll
            renderCard={(row) => (
              <Card
                containerStyle={[styles.card, hasLargeLetters && styles.wideCard]}
                adjustToContainer
                onPress={
                  row &&
                  (() =>
                    navigation.navigate(detail, {
                      collective: row.collective,
                      absenceId: row.id_ausencia,
                      absenceName: row.nombre_ausencia,
                      webview: { id, title },
                    }))
                }
              >
                {row ? <CardContent row={row} /> : <BasicPlaceholder />}
              </Card>
            )}
          />
        </View>
      ))}
    </View>
  );
}
