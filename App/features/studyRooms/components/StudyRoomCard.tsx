/*
 * Shows one reading room as a card: free places or a closed notice, a favourite heart, the name,
 * and details that unfold below. It holds no state of its own; isFavorite and isOpen come in as
 * props, and presses go back through the callbacks. One colour, worked out from the share taken,
 * is the basis for both the free number and RoomOccupancy, so the two agree. A known library turns
 * the name into a link to its detail.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Card } from '../../../ui/cards/Card';
import { announceChoice } from '../../../ui/fields/announceChoice';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { actionLabel } from '../../../ui/texts/accessibilityTexts';
import { useOpenDetail } from '../../shared/directory/useOpenDetail';
import { freePlaces } from '../rooms';
import type { Library, ReadingRoom } from '../StudyRoomApi';
import { RoomOccupancy } from './RoomOccupancy';

interface StudyRoomCardProps {
  item: ReadingRoom;
  isFavorite: boolean;
  isOpen: boolean;
  /** The library that the room belongs to. */
  library?: Library;
  onPressFavorite: () => void;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A share and not a percentage: 1 is full, so this is nine places out of ten.
 */
const NEARLY_FULL = 0.9;

/**
 * The tests run from the fullest down: 1.2 gives red, 0.95 orange and 0.4 green. A missing share
 * must be caught first, because null compares as 0 and would otherwise end up green.
 */
const getOccupancyColor = ({ colors }: Theme, { percentageCapacity: taken }: ReadingRoom) => {
  if (typeof taken !== 'number' || taken >= 1) return colors.status_light_red_2;
  return taken >= NEARLY_FULL ? colors.status_orange : colors.status_green;
};

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_m },
    row: { flexDirection: 'row', alignItems: 'stretch' },
    status: {
      minWidth: dimensions.size_80,
      justifyContent: 'center',
      alignItems: 'center',
      paddingRight: dimensions.margin_m,
      marginRight: dimensions.margin_m,
      borderRightWidth: dimensions.border_s,
      borderRightColor: colors.general_3,
    },
    free: { ...fonts.roboto_bold_24 },
    statusText: { ...fonts.small, color: colors.general_2 },
    place: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_s },
    heart: { marginTop: dimensions.margin_s / 4 },
    room: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    texts: { flex: 1 },
    city: { ...fonts.regular, color: colors.general_2 },
    name: { ...fonts.medium, color: colors.general_1 },
    toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: dimensions.margin_s },
    toggleText: { ...fonts.regular, color: colors.general_1 },
  });

/** A reading room: its free places, and how it is filled on demand. */
export function StudyRoomCard({
  item,
  isFavorite,
  isOpen,
  library,
  onPressFavorite,
  onToggle,
  style,
}: StudyRoomCardProps) {
  const { theme } = useTheme();
  const { colors, images } = theme;
  const styles = useStyles(getStyles);
  const openDetail = useOpenDetail();
  const color = getOccupancyColor(theme, item);
  // Null and 0 mean different things: 0 is a full room and is shown as a number, while null is an
  // unknown count and becomes a dash in the neutral text colour. The number comes from the two
  // counts and the colour from the share, so a room can show free places and still be red when its
  // share is missing.
  const free = freePlaces(item);
  const textColor = { color: free === null ? colors.general_2 : readableColor(color, colors.base) };

  // Built once and placed below either in a Touchable or in a plain View, so the name looks the
  // same with and without a library. The chevron appears just when there is a library to open.
  const room = (
    <>
      <View style={styles.texts}>
        <Text style={styles.city}>{item.city}</Text>
        <Text style={styles.name} accessibilityRole="header">
          {item.name}
        </Text>
      </View>
      {library && <ThemeIcon icon={images.chevronRight} />}
    </>
  );
  return (
    <Card containerStyle={style} contentStyle={styles.content} testID="studyRoom">
      <View style={styles.row}>
        <View style={styles.status} accessible>
          {item.opened ? (
            <>
              <Text style={[styles.free, textColor]}>{free ?? '–'}</Text>
              <Text style={[styles.statusText, textColor]}>{t('study_rooms_frees')}</Text>
            </>
          ) : (
            <Text style={styles.statusText}>{t('study_rooms_closed')}</Text>
          )}
        </View>
        <View style={styles.place}>
          <Touchable
            style={styles.heart}
            onPress={() => {
              // isFavorite is still the value of this render, so its negation is the state that
              // the press leads to: a room that was no favourite is announced as chosen. The
              // announcement does not wait for the preference to be stored.
              onPressFavorite();
              announceChoice(t('favourite'), !isFavorite);
            }}
            accessibilityRole="checkbox"
            accessibityText={actionLabel(t('favourite'), item.name)}
            accessibilityState={{ checked: isFavorite }}
          >
            <ThemeIcon
              icon={images.heart}
              small
              color={colors.status_light_red_2}
              fill={isFavorite ? colors.status_light_red_2 : undefined}
            />
          </Touchable>
          {library ? (
            <Touchable style={styles.room} onPress={() => openDetail({ entity: 'library', id: library.nid })}>
              {room}
            </Touchable>
          ) : (
            <View style={styles.room}>{room}</View>
          )}
        </View>
      </View>
      <Touchable
        style={styles.toggle}
        onPress={onToggle}
        accessibityText={`${actionLabel(t('study_rooms_detail'), item.name)}. ${t(isOpen ? 'dropdown_visible' : 'dropdown_hidden')}`}
        accessibilityState={{ expanded: isOpen }}
      >
        <ThemeIcon icon={isOpen ? images.minus : images.plus} small />
        <Text style={styles.toggleText}>{t('study_rooms_detail')}</Text>
      </Touchable>
      {isOpen && <RoomOccupancy room={item} color={color} />}
    </Card>
  );
}
