/*
 * Draws one participant of a project as a card with a name, lines of text, a period, a cost and
 * buttons to get in touch. The name, the texts and the buttons are left out when their data is
 * missing. The period is handed on with or without its days, and its own component deals with
 * that.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { ContactButtons } from '../../../../ui/buttons/ContactButtons';
import { Card } from '../../../../ui/cards/Card';
import { BrandLineIcon } from '../../../../ui/pictures/BrandLineIcon';
import { Fact } from '../../../shared/requests/Fact';
import { PeriodFact } from '../../shared/PeriodFact';
import type { ProjectParticipant } from '../ResearchProjectsApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    name: { ...fonts.mediumRegular, color: colors.general_1 },
    facts: { gap: dimensions.margin_s / 2 },
    text: { ...fonts.regular, color: colors.general_2 },
  });

/** Somebody who takes part in a project. */
export function ContactProjectCard({ data }: { data: ProjectParticipant }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { email, telefono: phone, coste } = data;
  // The name may stand in one of several fields, and the first that isn't empty wins. `||` rather
  // than `??` lets an empty string fall through: '' in nombre_investigador and 'X' in
  // nombre_becario give 'X'.
  const name =
    data.nombre_investigador ||
    data.nombre_trabajador ||
    data.nombre_contratado ||
    data.nombre_becario ||
    data.nombre_socio;
  // Drops null, undefined and empty texts, so that no blank line takes up a gap; the rest keep
  // this order.
  const texts = [data.puesto, data.ubicacion, data.referencia_contrato, data.referencia_interna].filter(Boolean);
  // The `!!` turns an empty string into false, since React Native doesn't take a bare string
  // outside a Text. A coste of 0, '0' or null converts to 0 and adds no cost line.
  return (
    <Card testID="ContactProjectCard">
      {!!name && (
        <>
          <Text style={styles.name} accessibilityRole="header">
            {name}
          </Text>
          <BrandLineIcon />
        </>
      )}
      <View style={styles.facts}>
        {texts.map((text, index) => (
          <Text key={index} style={styles.text}>
            {text}
          </Text>
        ))}
        <PeriodFact start={data.fecha_inicio} end={data.fecha_fin} />
        {Number(coste) !== 0 && <Fact icon={images.calendar} label="contracts_cost" value={currencyFormat(coste)} />}
      </View>
      {!!(email || phone) && <ContactButtons email={email} phone={phone} />}
    </Card>
  );
}
