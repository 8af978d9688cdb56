import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { MonthCalendar, type MonthCalendarProps } from '../../../ui/fields/MonthCalendar';
import { AgendaKnob } from './AgendaKnob';

interface AgendaCalendarProps extends MonthCalendarProps {
  isUnfoldedAtFirst?: boolean;
  /** Takes the place of the folded calendar, which otherwise shows the week of the selected day. */
  summary?: ReactNode;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    panel: { backgroundColor: colors.base, paddingHorizontal: dimensions.margin_m, paddingTop: dimensions.margin_m },
  });

/** The calendar above an agenda, which can be folded. */
export function AgendaCalendar({ isUnfoldedAtFirst = false, summary, ...calendar }: AgendaCalendarProps) {
  const styles = useStyles(getStyles);
  const [isUnfolded, setIsUnfolded] = useState(isUnfoldedAtFirst);
  return (
    <View style={styles.panel}>
      {summary && !isUnfolded ? summary : <MonthCalendar {...calendar} isFolded={!isUnfolded} />}
      <AgendaKnob isUnfolded={isUnfolded} onPress={() => setIsUnfolded(!isUnfolded)} />
    </View>
  );
}
