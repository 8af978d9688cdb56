/*
 * Draws up to two lines with icons from an event's fields: its audience and its capacity.
 */
import { StyleSheet, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { type CmsEvent, hasAmount } from './CmsEvent';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ rows: { gap: dimensions.margin_s } });

/** Whom the event is for, and how many may come. */
export function EventDetailSections({ addressed_to, capacity }: Pick<CmsEvent, 'addressed_to' | 'capacity'>) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The first line goes when there is no audience, but the second one stays. A capacity of "30" is
  // written as a count, while null, 0 and "0" have no amount according to `hasAmount` and give the
  // general text `event_detail_capacity`.
  return (
    <View style={styles.rows}>
      {!!addressed_to && (
        <IconTextItem icon={images.messageCircle} text={`${t('event_detail_addressed')} ${addressed_to}`} />
      )}
      <IconTextItem
        icon={images.users}
        text={hasAmount(capacity) ? writeCount(capacity, 'event_detail_people') : t('event_detail_capacity')}
      />
    </View>
  );
}
