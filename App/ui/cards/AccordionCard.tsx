/*
 * Draws a card whose head opens and closes the body below it. The open state lives in the
 * component and starts closed; a press on the head toggles it, and a parent can set it through the
 * ref. The chevron, the subtitle, the expanded state for screen readers and the caller's extra
 * style all follow from that one value. The body is hidden by style and not removed, so its
 * children stay mounted.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { useActionLabel } from '../buttons/actionSubject';
import { Touchable } from '../buttons/Touchable';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { Card } from './Card';

export interface AccordionCardHandle {
  open: () => void;
  close: () => void;
}

export interface AccordionCardProps {
  ref?: Ref<AccordionCardHandle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown under the title while the card is closed. */
  subTitle?: string;
  children?: ReactNode;
  /** Called when a press is about to open the card. */
  onOpen?: () => void;
  bodyStyle?: StyleProp<ViewStyle>;
  /**
   * Asked at every render, and its result comes after `style`, so it wins where both set the same
   * property.
   */
  getVisibleStyle?: (isOpen: boolean) => StyleProp<ViewStyle>;
  notShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', width: '100%' },
    texts: { flex: 1 },
    title: { ...fonts.medium, color: colors.general_1 },
    subTitle: { ...fonts.regular, color: colors.general_2 },
    body: { marginTop: dimensions.margin_s },
    // Keeps its state, out of the reach of touches, the keyboard and the screen reader.
    closed: { display: 'none' },
  });

export function AccordionCard({
  ref,
  title,
  titleStyle,
  subTitle,
  children,
  onOpen,
  bodyStyle,
  getVisibleStyle,
  notShadow,
  style,
}: AccordionCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [isOpen, setIsOpen] = useState(false);
  // State setters keep their identity, so the handle can be made once with no dependencies.
  // Opening through it doesn't call onOpen, which belongs to presses.
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close: () => setIsOpen(false) }), []);
  const toggle = () => {
    // Runs before the state changes, and only on the way to open: a press that closes the card
    // skips it.
    if (!isOpen) onOpen?.();
    setIsOpen(!isOpen);
  };
  const Chevron = isOpen ? images.chevronUp : images.chevronDown;
  return (
    <Card notShadow={notShadow} style={[style, getVisibleStyle?.(isOpen)]}>
      <Touchable
        style={styles.head}
        activeOpacity={1}
        onPress={toggle}
        accessibityText={useActionLabel(title)}
        accessibilityState={{ expanded: isOpen }}
      >
        <View style={styles.texts}>
          <Text style={[styles.title, titleStyle]}>{title}</Text>
          {!isOpen && !!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
        </View>
        <ThemeIcon icon={Chevron} />
      </Touchable>
      <View style={[styles.body, bodyStyle, !isOpen && styles.closed]}>{children}</View>
    </Card>
  );
}
