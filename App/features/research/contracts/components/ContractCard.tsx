/*
 * Draws one contract or grant as a card: its type, name, projects and facts, then buttons to
 * write, to call and to add its dates to the calendar. All of it comes from the one record, plus
 * the user's time zone from the store. The buttons are built before the layout, because having
 * both an email and a phone decides how the rows are split and which calendar label is used.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { showWord } from '../../../../core/i18n/knownWords';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import { AddToCalendarButton } from '../../../../ui/buttons/AddToCalendarButton';
import { ActionSubject } from '../../../../ui/buttons/actionSubject';
import { EmailButton } from '../../../../ui/buttons/EmailButton';
import { PhoneButton } from '../../../../ui/buttons/PhoneButton';
import { Card } from '../../../../ui/cards/Card';
import { joinTexts } from '../../../shared/event/eventDates';
import { Fact } from '../../../shared/requests/Fact';
import { CardButtons } from '../../shared/CardButtons';
import { ProjectRow } from '../../shared/ProjectRow';
import type { ContractGrant } from '../ContractsGrantsApi';
import { TypeElement } from './TypeElement';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    about: { padding: dimensions.margin_m, gap: dimensions.margin_s },
    title: { ...fonts.medium, color: colors.general_1 },
  });

/** A contract or grant, with how to reach its holder. */
export function ContractCard({ data }: { data: ContractGrant }) {
  const { fonts, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  const { email, telefono: phone, fecha_inicio: startDate, fecha_fin: endDate } = data;
  // These texts, put in the user's zone first, are for display and for testing that both dates
  // exist. The calendar button gets the raw startDate and endDate instead.
  const [start, end] = [startDate, endDate].map((date) => parseFullDateReducedFormat(inZone(date, zone)));
  const look = { small: true, labelStyle: fonts.regular };
  // With both, the contact buttons share one row and the calendar button gets its own row and the
  // longer label. With one or none, all the buttons go in a single row and the label is the short
  // one.
  const hasBoth = !!email && !!phone;
  // The buttons sit in an array, so each needs a key. A missing email or phone leaves false in its
  // place, which React does not draw.
  const contact = [
    !!email && <EmailButton {...look} key="email" email={email} label={t('contact_buttons_email')} />,
    !!phone && <PhoneButton {...look} key="phone" phone={phone} showLabel />,
  ];
  // Needs both dates: a contract with a start but no end gets no calendar button, and no period in
  // the facts either.
  const calendar = !!start && !!end && (
    <AddToCalendarButton
      key="calendar"
      title={joinTexts(' - ', showWord(data.tipo), data.nombre)}
      startDate={startDate}
      endDate={endDate}
      label={t(hasBoth ? 'calendar_end_date_button' : 'calendar_end_date_button_short')}
    />
  );
  // The cost is left out when it converts to zero: 0, '0' and '0.00' do, and so does null, as
  // Number(null) is 0. Any other value goes through currencyFormat, for example '1500' or 1500.
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="ContractCard">
      <View style={styles.about}>
        <TypeElement type={data.tipo} />
        {!!data.nombre && (
          <Text style={styles.title} accessibilityRole="header">
            {data.nombre}
          </Text>
        )}
        <ProjectRow projects={data.proyectos} />
        <Fact icon={images.fileText} label="filter_screen_type_placeholder" value={data.puesto} />
        <Fact icon={images.barcode} label="projects_reference_internal_label" value={data.referencia_interna} />
        <Fact icon={images.calendar} label="training_date" value={start && end && `${start} - ${end}`} />
        {Number(data.coste) !== 0 && (
          <Fact icon={images.price} label="contracts_cost" value={currencyFormat(data.coste)} />
        )}
      </View>
      <ActionSubject value={data.nombre}>
        {hasBoth ? (
          <>
            <CardButtons>{contact}</CardButtons>
            <CardButtons>{calendar}</CardButtons>
          </>
        ) : (
          <CardButtons>
            {contact}
            {calendar}
          </CardButtons>
        )}
      </ActionSubject>
    </Card>
  );
}
