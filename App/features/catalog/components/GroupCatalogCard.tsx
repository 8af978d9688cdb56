/*
 * Shows one group of a subject, either as a card that opens or laid out in full. GroupCatalogCard
 * takes the first period, gathers the facts that are known and gives each of its time slots to
 * TimeSlot, which adds the hours, the room and the teachers. Missing values leave out their own
 * part, so a sparse record still shows its title.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { showWord } from '../../../core/i18n/knownWords';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import { Touchable } from '../../../ui/buttons/Touchable';
import { AccordionCard } from '../../../ui/cards/AccordionCard';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { describeGroup } from '../../shared/academic/subject';
import { usePlace } from '../../shared/additions/usePlace';
import { joinTexts } from '../../shared/event/eventDates';
import { weekDayInitialsMapping } from '../../shared/weekDays';
import type { CatalogGroup, CatalogTimeSlot } from '../SubjectsCatalogApi';

interface GroupCatalogCardProps {
  data: CatalogGroup;
  /** It can be opened, and is closed at first. */
  showChevron: boolean;
}

/**
 * Shared by both components. It takes the whole theme, not just its parts, because accentColor
 * needs it.
 */
const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  return StyleSheet.create({
    title: { ...fonts.mediumRegular, color: colors.general_1 },
    open: { padding: dimensions.margin_m, gap: dimensions.margin_s },
    details: { gap: dimensions.margin_s },
    slot: { gap: dimensions.margin_s / 2 },
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s / 2 },
    text: { ...fonts.regular, color: colors.general_2 },
    place: { ...fonts.regular, color: accentColor(theme) },
    teacher: {
      ...fonts.regular,
      color: colors.general_2,
      marginLeft: dimensions.icon_size_small + dimensions.margin_s / 2,
    },
  });
};

/**
 * The hours need a day, a start and an end; if one is missing the whole row goes, and the room
 * with it. The teachers don't depend on that and are listed regardless.
 */
function TimeSlot({ slot }: { slot: CatalogTimeSlot }) {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const { dia_semana, hora_inicio, hora_fin, aula, identificador_edificio, teachers } = slot;
  // The building's place decides whether the room is a link: with a place, pressing it opens the
  // map there; without one, the room is plain text.
  const place = usePlace(identificador_edificio);
  // A day that the mapping lacks gives undefined, and the row is still shown for its hours.
  const day = weekDayInitialsMapping().find(({ tid }) => tid === dia_semana)?.name;
  // Brackets are added only around an existing room, or a slot without one would read
  // "(undefined)". The `!!` tests in the markup matter too: React Native fails on a bare empty
  // string outside a Text.
  const room = aula && `(${aula})`;
  return (
    <View style={styles.slot}>
      {!!dia_semana && !!hora_inicio && !!hora_fin && (
        <View style={styles.row}>
          <IconTextItem
            icon={theme.images.clock}
            iconColor={accentColor(theme)}
            text={joinTexts(' ', day, `${hora_inicio} - ${hora_fin}`)}
          />
          {room && place ? (
            <Touchable accessibilityRole="link" onPress={() => navigation.navigate(ScreenCodes.services.map, place)}>
              <Text style={styles.place}>{room}</Text>
            </Touchable>
          ) : (
            !!room && <Text style={styles.text}>{room}</Text>
          )}
        </View>
      )}
      {teachers?.map(
        ({ nombre_profesor }, index) =>
          !!nombre_profesor && (
            <Text key={index} style={styles.teacher}>
              {nombre_profesor}
            </Text>
          ),
      )}
    </View>
  );
}

/** A group of a subject: when, where and by whom it is taught in its first period. */
export function GroupCatalogCard({ data, showChevron }: GroupCatalogCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The period's dates are converted to the user's time zone before they are shortened, since the
  // zone can decide which day is shown.
  const zone = useAppSelector(({ user }) => user.timeZone);
  const { identificador_grupo_actividad, nombre_grupo, modalidad, idioma_imparticion, capacidad_grupo, periods } = data;
  // Undefined if the group has no periods, which is why `period` is read with `?.` from here on.
  // Later periods aren't shown.
  const [period] = periods ?? [];
  const title = describeGroup({ identificador_grupo: identificador_grupo_actividad, nombre_grupo });
  const dates = joinTexts(
    ' - ',
    ...[period?.fecha_inicio_periodo, period?.fecha_fin_periodo].map((date) =>
      parseFullDateReducedFormat(inZone(date, zone)),
    ),
  );
  // One truthy value is enough. A capacity of 25 with an empty timezones list counts, because of
  // the 25; a capacity of 0 and a list of length 0 count for nothing, so a group with only those
  // has no details.
  const isKnown = [modalidad, idioma_imparticion, capacidad_grupo, dates, period?.timezones?.length].some(Boolean);
  // False when nothing is known, which React draws as nothing.
  const details = isKnown && (
    <View style={styles.details}>
      <View style={styles.row}>
        {!!modalidad && <IconTextItem icon={images.teacherEvaluation} text={showWord(modalidad)} />}
        {!!idioma_imparticion && <IconTextItem icon={images.flag} text={idioma_imparticion} />}
        {!!capacidad_grupo && <IconTextItem icon={images.users} text={String(capacidad_grupo)} />}
      </View>
      {!!dates && <IconTextItem icon={images.calendar} text={dates} />}
      {period?.timezones?.map((slot, index) => (
        <TimeSlot key={index} slot={slot} />
      ))}
    </View>
  );
  // Without details there would be nothing to open, so such a group falls through to the plain
  // layout even if showChevron is set.
  if (showChevron && details) {
    return (
      <AccordionCard title={title} titleStyle={styles.title} notShadow>
        {details}
      </AccordionCard>
    );
  }
  return (
    <View style={styles.open}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {details}
    </View>
  );
}
