/*
 * Shows contracts and grants in a ResearchWidget, each with its name, start date and a calendar
 * button. The rows come from widgetData, which has its own request and is stored apart from the
 * rows of the full list. CardContent is a component because it needs hooks, which the plain
 * renderContent function could not call.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDate } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import { AddToCalendarButton } from '../../../../ui/buttons/AddToCalendarButton';
import { BrandLineIcon } from '../../../../ui/pictures/BrandLineIcon';
import { joinTexts } from '../../../shared/event/eventDates';
import { Fact } from '../../../shared/requests/Fact';
import { ResearchWidget } from '../../shared/ResearchWidget';
import type { ContractGrant } from '../ContractsGrantsApi';
import ContractsGrantsActions from '../contractsGrantsSlice';

/**
 * The about block grows into the space that the calendar button leaves free.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    about: { flexGrow: 1 },
    name: { ...fonts.medium, color: colors.general_1 },
    calendar: { alignSelf: 'center', marginTop: dimensions.margin_m },
  });

/**
 * Shows less than ContractCard: the name is cut at two lines and only the start date is written
 * out, though the end date still goes to the calendar button.
 */
function CardContent({ data }: { data: ContractGrant }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Applied to the date shown; the calendar button gets both dates as the back end sent them.
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The calendar title is made from the translated contracts name and the entity's reference,
  // where ContractCard uses the type and the name.
  return (
    <>
      <View style={styles.about}>
        <Text style={styles.name} numberOfLines={2}>
          {data.nombre}
        </Text>
        <BrandLineIcon />
        <Fact icon={images.calendar} label="from_date" value={parseFullDate(inZone(data.fecha_inicio, zone))} />
      </View>
      <AddToCalendarButton
        title={joinTexts(' - ', t('contracts_name'), data.referencia_entidad)}
        startDate={data.fecha_inicio}
        endDate={data.fecha_fin}
        style={styles.calendar}
      />
    </>
  );
}

/** The first contracts and grants of all projects. */
export const ContractGrants = () => (
  <ResearchWidget
    list={useSlice('contractsGrants', 'widgetData').widgetData}
    request={ContractsGrantsActions.contractsGrantsWidgetRequest}
    renderContent={(contract) => <CardContent data={contract} />}
    testID="ContractGrants"
  />
);
