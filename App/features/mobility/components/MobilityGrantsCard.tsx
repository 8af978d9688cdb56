/*
 * Draws one mobility place as a card with its university, deadline, country, language, duration
 * and place counts. Its data comes from the list, while the time zone and the state of a running
 * request come from the store. Pressing the request button only calls onPress; the screen decides
 * what follows.
 */
import { StyleSheet, View } from 'react-native';
import { parseFullDate } from '../../../core/DateUtils';
import { writeCount } from '../../../core/i18n/numbers';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import { useIsUnderway } from '../../../ui/hooks/useChange';
import { Fact } from '../../shared/requests/Fact';
import { RequestCard } from '../../shared/requests/RequestCard';
import type { MobilityGrant } from '../MobilityGrantsApi';
import { MobilityGrantsTypes } from '../mobilityGrantsSlice';

interface MobilityGrantsCardProps {
  data: MobilityGrant;
  onPress: () => void;
}

/**
 * Facts that do not fit beside each other wrap onto a new line, and rowGap keeps those lines
 * apart.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s } });

export function MobilityGrantsCard({ data, onPress }: MobilityGrantsCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The closing date is moved into the user's zone before it is written, so the day shown depends
  // on this setting.
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Both fields have to match what mobilityGrantsSubscribeRequest carries. With the type alone, a
  // request for one place could not be told apart from a request for another, so renaming
  // grantCode there means renaming it here.
  const isWaiting = useIsUnderway({
    type: MobilityGrantsTypes.MOBILITY_GRANTS_SUBSCRIBE_REQUEST,
    grantCode: data.codigo_detalle_plaza,
  });
  // A place already asked for ('S') gets no press handler; another value, null included, leaves it
  // requestable. A date that yields no text is shown as '-'.
  return (
    <RequestCard
      title={data.nombre_plaza}
      subtitle={data.tipo_movilidad}
      onPressRequest={data.inscrito === 'S' ? undefined : onPress}
      isWaiting={isWaiting}
      testID="mobilityGrantsCard"
    >
      <Fact icon={images.buildingInstitution} value={data.nombre_universidad} />
      <Fact
        icon={images.calendar}
        label="mobility_grants_inscription_date"
        value={parseFullDate(inZone(data.fecha_fin_convocatoria, zone)) || '-'}
      />
      <View style={styles.row}>
        <Fact icon={images.flag} value={data.nombre_pais} />
        <Fact icon={images.messageCircle} value={data.nombre_idioma} />
      </View>
      <View style={styles.row}>
        <Fact icon={images.sandClock} value={data.nombre_duracion} />
        <Fact icon={images.clipboard} value={writeCount(data.plazas_vacantes, 'mobility_grants_vacants')} />
        <Fact icon={images.user} value={writeCount(data.plazas_cubiertas, 'mobility_grants_registered')} />
      </View>
    </RequestCard>
  );
}
