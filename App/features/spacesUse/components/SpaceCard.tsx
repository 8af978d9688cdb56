/*
 * Shows one workplace as a card, with icon, name and code on top and either its action buttons or
 * its status below. The presence of `selectAction` decides between the two, so the card does not
 * show both at once. Lists pass `selectAction`; the detail screen passes `goBack` instead and
 * draws the action buttons under the card itself.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { SpaceRecord } from '../SpacesUseApi';
import { type SelectAction, SpaceActions } from './SpaceActions';
import { SpaceIcon } from './SpaceIcon';
import { SpacesStatus } from './SpacesStatus';

interface SpaceCardProps {
  data: SpaceRecord;
  style?: StyleProp<ViewStyle>;
  /** Its buttons; without them the card tells its status. */
  selectAction?: SelectAction;
  /** Gives the card a button to close it. */
  goBack?: () => void;
}

/**
 * `close` is positioned absolutely so that the button sits in the top right corner over the card
 * rather than taking a row of its own. It is also drawn last, which keeps it above the heading.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    close: { position: 'absolute', top: dimensions.margin_m, right: dimensions.margin_m },
    content: { gap: dimensions.margin_m },
    heading: { alignItems: 'center' },
    icon: { marginBottom: dimensions.margin_s },
    name: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    code: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
  });

/** One workplace, and what can be done with it or who is there. */
export function SpaceCard({ data, style, selectAction, goBack }: SpaceCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // `id_estado` feeds both the icon's colours and the status box. `personas` and `ocupacion`
  // matter just to the status box, so they have no effect on a card with buttons. There `goBack`
  // goes no further than the close button, while the status box also uses it for its link.
  const { id_estado, tipo_espacio, nombre_espacio, codigo_espacio, personas, ocupacion } = data;
  return (
    <Card containerStyle={style} contentStyle={styles.content} testID="SpaceCard">
      <View style={styles.heading}>
        <SpaceIcon statusId={id_estado} typeSpace={tipo_espacio} style={styles.icon} />
        <Text accessibilityRole="header" style={styles.name}>
          {nombre_espacio}
        </Text>
        <Text style={styles.code}>{codigo_espacio}</Text>
      </View>
      {selectAction ? (
        <ActionSubject value={nombre_espacio}>
          <SpaceActions space={data} selectAction={selectAction} />
        </ActionSubject>
      ) : (
        <SpacesStatus status={id_estado} people={personas} occupancy={ocupacion} goBack={goBack} />
      )}
      {goBack && (
        <Touchable onPress={goBack} accessibityText={t('close')} style={styles.close}>
          <ThemeIcon icon={images.close} small />
        </Touchable>
      )}
    </Card>
  );
}
