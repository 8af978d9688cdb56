/*
 * Draws one mailbox topic as a pressable card: its icon, then its name and description stacked in
 * the remaining width. It keeps no state, and a press goes straight to the caller's `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import type { MailboxTopic } from '../CommunicationMailboxApi';
import { TopicIcon } from './TopicIcon';

interface TopicCardProps {
  topic: MailboxTopic;
  onPress: () => void;
}

/**
 * Margins do not collapse in React Native, so each card brings half a gap: with a `margin_s` of 8,
 * two neighbours add 4 and 4.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1 },
    description: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * The `!!` turns an empty name or description into false, which renders nothing, instead of
 * leaving a bare string directly in the View.
 */
export function TopicCard({ topic, onPress }: TopicCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Card onPress={onPress} showArrowIcon containerStyle={styles.card} contentStyle={styles.content} testID="TopicCard">
      <TopicIcon topic={topic} />
      <View style={styles.texts}>
        {!!topic.name && (
          <Text style={styles.name} accessibilityRole="header">
            {topic.name}
          </Text>
        )}
        {!!topic.description && <Text style={styles.description}>{topic.description}</Text>}
      </View>
    </Card>
  );
}
