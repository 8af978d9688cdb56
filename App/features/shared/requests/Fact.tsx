/*
 * Draws one fact, or a pair that belongs together, as a single line of text beside an icon. Both
 * values go through the same list of parts, so one check decides whether the line appears at all.
 */
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { TranslationKey } from '../../../translations/en';
import { IconTextItem } from '../../../ui/cards/IconTextItem';

type Value = string | number | null | undefined;

interface FactProps {
  icon: IconComponent;
  value: Value;
  label?: TranslationKey;
  /** What belongs to the first value and is told only together with it. */
  second?: { label: TranslationKey; value: Value };
}

const getStyles = ({ colors }: Theme) =>
  StyleSheet.create({ value: { color: colors.general_1 }, label: { color: colors.general_2 } });

/**
 * Zero is a value: 0 is shown, while an empty string counts as unknown.
 */
const isMissing = (value: Value) => value === undefined || value === null || value === '';

/** "Duration: 300" beside its icon; nothing when it isn't known. */
export function Fact({ icon, value, label, second }: FactProps) {
  const styles = useStyles(getStyles);
  const parts = [{ label, value }, ...(second ? [second] : [])];
  // One missing part hides the whole line: with a value of 300 and a second value of null, nothing
  // is drawn, not even the 300.
  if (parts.some((part) => isMissing(part.value))) return null;
  return (
    <IconTextItem
      icon={icon}
      textStyle={styles.value}
      text={parts.map((part, index) => (
        <Fragment key={index}>
          {index > 0 && '   '}
          {part.label && <Text style={styles.label}>{`${t(part.label)}: `}</Text>}
          {part.value}
        </Fragment>
      ))}
    />
  );
}
