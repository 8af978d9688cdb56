import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { ScreenOpener } from '../../../core/menu/navigateWebview';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { MapButton } from '../../../ui/buttons/MapButton';
import { type CmsEventDate, hasAmount } from './CmsEvent';
import { DateRow } from './DateRow';
import { describeHours } from './eventDates';

interface EventDateRowProps {
  date: CmsEventDate;
  /** Begins the line with the hours: how one attends. */
  prefix?: string | null;
  /** The event's, for the calendar. */
  title?: string | null;
  /** What the map shows. */
  place: object;
  navigation: ScreenOpener;
  /** The date may have changed: until that is known, it isn't noted down. */
  isRenewing?: boolean;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    buttons: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: dimensions.margin_m,
      rowGap: dimensions.margin_s,
    },
  });

/** One date of an event, with the buttons to join it, to find it and to note it down. */
export function EventDateRow({ date, prefix, title, place, navigation, isRenewing }: EventDateRowProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { start_date, end_date, address, latitude, longitude, meeting } = date;
  return (
    <DateRow date={start_date} text={describeHours(prefix, date)}>
      <View style={styles.buttons}>
        {!!meeting && <LinkButton link={meeting} icon={images.externalLink} label={t('event_detail_link')} smallIcon />}
        {hasAmount(latitude) && hasAmount(longitude) && (
          <MapButton
            data={{ data: place }}
            navigation={navigation}
            showLabel
            iconSize={dimensions.icon_size_small}
            strokeWidth={dimensions.icons_stroke_width_medium}
          />
        )}
        {!!title && !!start_date && (
          <AddToCalendarButton
            title={title}
            startDate={start_date}
            endDate={end_date}
            address={address}
            busy={isRenewing}
          />
        )}
      </View>
    </DateRow>
  );
}
