/*
 * Combines a card and a toggle into one setting. A press on the card and a turn of the toggle both
 * end in change, which updates the local position first and then tells the caller. The card is
 * hidden from accessibility, so the toggle carries the title as its label.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { TextIconCard } from '../../ui/cards/TextIconCard';
import { ToggleSwitch } from '../../ui/fields/ToggleSwitch';

interface SwitchItemProps {
  item: { title: string; isActive: boolean };
  onChange: (isActive: boolean) => void;
  /**
   * Counts as true when left out.
   */
  isEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    pressed: { opacity: 0.9 },
    // In line with the icons of the cards around it.
    start: { width: dimensions.margin_s / 2 },
    toggle: { marginHorizontal: dimensions.margin_m },
  });

/** A card whose switch turns wherever the card is pressed. */
export function SwitchItem({ item, onChange, isEnabled = true, style }: SwitchItemProps) {
  const styles = useStyles(getStyles);
  // item.isActive is read on the first render alone; after that the position lives here and
  // doesn't wait for the caller to pass a new value.
  const [isActive, setIsActive] = useState(item.isActive);
  const change = (value: boolean) => {
    setIsActive(value);
    onChange(value);
  };
  // The surrounding Pressable stays pressable when the setting is disabled, so the check has to be
  // made here. With isActive false, a press calls onChange with true.
  const press = () => {
    if (isEnabled) change(!isActive);
  };
  return (
    // The switch is the element that is reached and read.
    <Pressable accessible={false} tabIndex={-1} onPress={press} style={({ pressed }) => pressed && styles.pressed}>
      <TextIconCard
        title={item.title}
        accessibilityRole="none"
        ignoreTextAccessibility
        style={style}
        startContent={<View style={styles.start} />}
        endContent={
          <ToggleSwitch
            value={isActive}
            isEnabled={isEnabled}
            onChange={change}
            accessibilityLabel={item.title}
            style={styles.toggle}
          />
        }
      />
    </Pressable>
  );
}
