/*
 * Lists the notices of a place by type, each group under a heading with an icon, and each notice
 * as a card that leads to its own place. While folded, a group shows just its first notice, and
 * one button below unfolds all groups together. NavigateToMarker is the shape of the callback that
 * carries such a press to the owner.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { MapMarker, MapNoticeGroup } from '../MapApi';
import { getMapNoticesTypesMapping } from '../mapModalMappings';

/** Shows another place in the place of this one. */
export type NavigateToMarker = (
  entity: string,
  nid: MapMarker['nid'],
  longitude?: MapMarker['longitude'],
  latitude?: MapMarker['latitude'],
  startDate?: string | null,
) => void;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    groups: { gap: dimensions.margin_l },
    group: { gap: dimensions.margin_s },
    heading: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    title: { ...fonts.mediumSmall, color: colors.general_1 },
    warning: { color: colors.error_text },
    text: { ...fonts.regular, color: colors.general_1 },
    more: { justifyContent: 'center', minHeight: dimensions.margin_xxl },
  });

/**
 * A card with an arrow whose text is cut after three lines; the full text has to be read where the
 * press leads.
 */
export function NoticeCard({ title, onPress }: { title?: string | null; onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <Card onPress={onPress} showArrowIcon>
      <Text style={styles.text} numberOfLines={3}>
        {title}
      </Text>
    </Card>
  );
}

interface MapModalNoticesProps {
  notices: readonly MapNoticeGroup[];
  navigateToMarker: NavigateToMarker;
}

/** What there is to know about a place before one goes there. Long groups unfold. */
export function MapModalNotices({ notices, navigateToMarker }: MapModalNoticesProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // Nothing here folds the groups again. MapModal keys its content by place, so another place
  // starts folded.
  const [isUnfolded, setIsUnfolded] = useState(false);
  // If no group has more than one notice there is nothing to unfold, and the button stays away.
  // With ramp, lift and loop in one group and stop in another, ramp and stop show first, and all
  // four after the press.
  const isExpanded = isUnfolded || !notices.some(({ moreOne }) => moreOne);
  const types = getMapNoticesTypesMapping(theme);
  return (
    <View style={styles.groups} testID="mapModalNotices">
      {notices.map(({ type, items }) => {
        // The mapping supplies title, icon and warning colour, so a group whose type it doesn't
        // know is left out.
        const kind = types.find(({ key }) => key === type);
        if (!kind) return null;
        const { colors } = theme;
        // An empty description falls back to the title, because || passes over an empty string as
        // well as null. The group's type serves as the entity to open, and no start date goes
        // along.
        return (
          <View key={type} style={styles.group}>
            <View style={styles.heading}>
              <ThemeIcon icon={kind.icon} small color={kind.isWarning ? colors.error_text : colors.general_1} />
              <Text style={[styles.title, kind.isWarning && styles.warning]} accessibilityRole="header">
                {kind.title}
              </Text>
            </View>
            {(isExpanded ? items : items.slice(0, 1)).map((notice, index) => (
              <NoticeCard
                key={index}
                title={notice.description || notice.title}
                onPress={() => navigateToMarker(type, notice.nid, notice.longitude, notice.latitude)}
              />
            ))}
          </View>
        );
      })}
      {!isExpanded && <Button label={t('show_all_text')} onPress={() => setIsUnfolded(true)} style={styles.more} />}
    </View>
  );
}
