/*
 * Draws one received notification: an icon with the age of the message on the left, title and body
 * on the right. Whether the row can be pressed depends on its having a target, and the chevron,
 * the role and the disabled state all follow from that one value. The row doesn't navigate itself
 * but hands the notification back through onPress. The two locale imports register Catalan and
 * Spanish with dayjs, which the age text needs; English is built in.
 */
import 'dayjs/locale/ca';
import 'dayjs/locale/es';
import relativeTime from 'dayjs/plugin/relativeTime';
import { StyleSheet, Text, View } from 'react-native';
import { now } from '../../core/clock';
import dayjs from '../../core/dayjs';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { ReceivedNotification } from '../../core/notifications/notificationsSlice';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';

// Adds the from method used for the age. It runs when the module loads, and so before any row is
// rendered.
dayjs.extend(relativeTime);

interface NotificationRowProps {
  notification: ReceivedNotification;
  /**
   * Changes the line below the row and the background against which the chevron's colour is
   * chosen. The coloured background itself is drawn by the list.
   */
  isNew?: boolean;
  onPress: (notification: ReceivedNotification) => void;
}

/**
 * The left column has a fixed width, so the texts of all rows start at the same place whether or
 * not an age is shown. The texts take the rest and wrap within it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      marginVertical: dimensions.margin_m,
      marginRight: dimensions.margin_m,
      paddingBottom: dimensions.margin_m,
      borderBottomWidth: dimensions.size_5,
      borderBottomColor: colors.general_3,
    },
    newRow: { borderBottomColor: colors.general_background },
    left: { width: dimensions.size_64, paddingHorizontal: dimensions.margin_s / 2, alignItems: 'center' },
    age: {
      ...fonts.roboto_regular_10,
      color: colors.general_2,
      textAlign: 'center',
      marginTop: dimensions.margin_s / 2,
    },
    texts: { flex: 1 },
    head: { flexDirection: 'row', alignItems: 'center' },
    title: { ...fonts.medium, flex: 1, color: colors.general_1 },
    body: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s / 2 },
  });

export function NotificationRow({ notification, isNew, onPress }: NotificationRowProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // messageId doubles as the time of sending in milliseconds. An id from two hours ago shows as "2
  // hours" in the current language, since the second argument of from drops the "ago". An id of 0
  // or less shows no age.
  const { title, body, control, messageId } = notification;
  // Either target is enough. Without one the row is plain text: it can't be pressed, isn't
  // announced as a button and has no chevron.
  const isLink = Boolean(control?.path || control?.url);
  return (
    <Touchable
      style={[styles.row, isNew && styles.newRow]}
      onPress={() => onPress(notification)}
      disabled={!isLink}
      accessibilityRole={isLink ? 'button' : 'none'}
    >
      <View style={styles.left}>
        <images.defaultIcon
          width={dimensions.icon_size_medium}
          height={dimensions.icon_size_medium}
          stroke={colors.general_2}
          strokeWidth={dimensions.icons_stroke_width}
        />
        {messageId > 0 && (
          <Text style={styles.age} accessible>
            {dayjs(messageId).locale(getCurrentLanguage()).from(now(), true)}
          </Text>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          {isLink && (
            <images.chevronRight
              width={dimensions.icon_size}
              height={dimensions.icon_size}
              stroke={readableColor(colors.terciary, isNew ? colors.primary_90 : colors.general_background)}
              strokeWidth={dimensions.icons_stroke_width}
            />
          )}
        </View>
        <Text style={styles.body}>{body}</Text>
      </View>
    </Touchable>
  );
}
