/*
 * Draws one pressable card for each collective in a summary item, with the collective's name above
 * its figures by year. A press opens the detail screen and hands over the whole collective object
 * as a route parameter, together with the id and name of the leave type and the menu entry, so
 * that screen can draw its head from what the summary already held.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { useMenuEntry } from '../../shared/menuEntry';
import type { AbsenceSummaryItem } from '../AbsencesPermissionsApi';
import { AbsencesPermissionsPeriods } from './AbsencesPermissionsPeriods';
import { CollectiveName } from './CollectiveName';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    head: { flexDirection: 'row', justifyContent: 'space-between' },
    collective: { flexShrink: 1 },
  });

/** What is left of a type of leave: a card for each collective, which leads to its requests. */
export function AbsencesPermissionsCard({ data }: { data: AbsenceSummaryItem }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { id_ausencia: absenceId, nombre_ausencia: absenceName, colectivos } = data;
  // A missing or null `colectivos` counts as an empty list, so nothing is drawn then. With the
  // index as key, React matches cards by place and not by collective when the list changes.
  return (colectivos ?? []).map((collective, index) => (
    <Card
      key={index}
      containerStyle={styles.card}
      onPress={() =>
        navigation.navigate(ScreenCodes.rrhh.absencesPermissions.detail, {
          collective,
          absenceId,
          absenceName,
          webview,
        })
      }
      testID="AbsencesPermissionsCard"
    >
      <View style={styles.head}>
        <CollectiveName name={collective.codigo_colectivo} style={styles.collective} />
        <ThemeIcon icon={images.chevronRight} />
      </View>
      <AbsencesPermissionsPeriods data={collective.ejercicios} absenceName={absenceName} />
    </Card>
  ));
}
