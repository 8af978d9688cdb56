/*
 * Lays out the calendar and enrolment link buttons of a card in a row that wraps when they don't
 * fit side by side.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { AddToCalendarButton, type AddToCalendarButtonProps } from '../../../ui/buttons/AddToCalendarButton';
import { LinkButton } from '../../../ui/buttons/LinkButton';

/**
 * The event fields are taken from the calendar button's own props, so they can be passed on
 * untouched and follow its types.
 */
interface AcademicButtonsProps extends Pick<AddToCalendarButtonProps, 'title' | 'startDate' | 'endDate'> {
  link?: string | null;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: dimensions.margin_l,
      rowGap: dimensions.margin_m,
      marginTop: dimensions.margin_m,
    },
  });

/** Without a start there is no calendar button, and without a link none that opens it. */
export function AcademicButtons({ link, ...event }: AcademicButtonsProps) {
  // Stays above the early return, because React needs hooks to run in the same order on each
  // render.
  const styles = useStyles(getStyles);
  // Returning null spares the card the top margin of an empty row. An end date alone isn't enough
  // to show anything.
  if (!event.startDate && !link) return null;
  return (
    <View style={styles.row} testID="AcademicButtons">
      <AddToCalendarButton {...event} />
      {!!link && <LinkButton link={link} label={t('contact_buttons_link_enrollment')} smallIcon />}
    </View>
  );
}
