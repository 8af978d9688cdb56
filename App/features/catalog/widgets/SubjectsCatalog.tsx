/*
 * Draws the first level of the subjects catalogue as cards, with a button to the filters below
 * them. The level filters are requested through the widget's request hook and read back from the
 * catalog slice, so asking and drawing meet in the store. While the levels are awaited the cards
 * are drawn without them, and an empty list or a failure puts one line of text in place of both
 * cards and button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { NavigateButton } from '../../../ui/buttons/NavigateButton';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import SubjectsCatalogActions from '../catalogSlice';
import { LevelCards } from '../components/LevelCards';

const { types, subtypes } = ScreenCodes.academic.catalog;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    empty: { ...fonts.regular, color: colors.general_1, marginHorizontal: dimensions.margin_m },
    filters: { alignSelf: 'flex-start', marginTop: dimensions.margin_m, marginHorizontal: dimensions.margin_m },
  });

/** The first step into the subjects catalogue. */
export function SubjectsCatalog({ navigation, webviewScreensFlat }: WidgetProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  const { filtersCatalog, isLevelsServiceError } = useSlice('catalog', 'filtersCatalog', 'isLevelsServiceError');
  // Without a matching entry both are undefined, and a pressed card still navigates with its type.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === types) ?? {};

  useWidgetRequest(() => dispatch(SubjectsCatalogActions.filtersCatalogRequest()));

  const levels = filtersCatalog?.study_levels;
  // Levels that are already in the store win over a lost connection or a failed request: the cards
  // stay.
  const isAwaited = !levels && isConnected && !isLevelsServiceError;
  if (!isAwaited && !levels?.length) {
    // An empty array is truthy, so [] gives the text for an empty catalogue, while missing levels
    // give one of these two problems.
    const problem = isConnected ? 'service_error_description' : 'connection_error';
    return <Text style={styles.empty}>{t(levels ? 'subject_catalog_empty' : problem)}</Text>;
  }
  return (
    <View testID="SubjectsCatalog">
      <LevelCards levels={levels} onPress={(type) => navigation.navigate(subtypes, { type, webview: { id, title } })} />
      <NavigateButton icon="FilterSearchCatalog" navigation={navigation} normalIcon normalText style={styles.filters} />
    </View>
  );
}
