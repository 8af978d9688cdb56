/*
 * Shows the map layers as a row of square cards in a small panel that is placed where the caller
 * says. The modal fills the screen without a visible background, and a press beside the panel
 * closes it. Nothing is stored here: isActive is asked for each card on every render, and a press
 * only hands the tag to the caller, whose new state then moves the border.
 */
import type { RefObject } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ShadowView } from '../../../ui/cards/ShadowView';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { getMapLayersMapping } from '../mapMappings';

/**
 * Both components below take their styles from here. The panel is absolute, so it needs the top
 * and right that MapLayersModal adds to it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      padding: dimensions.margin_m,
      gap: dimensions.margin_m,
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.base,
    },
    heading: { ...fonts.mediumSmall, color: colors.general_1, textTransform: 'uppercase' },
    cards: { flexDirection: 'row', gap: dimensions.margin_m },
    card: { alignItems: 'center', gap: dimensions.margin_s, width: dimensions.size_78 },
    square: {
      width: dimensions.margin_xxxl,
      height: dimensions.margin_xxxl,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: dimensions.border_radius_regular,
      backgroundColor: colors.base,
    },
    active: {
      borderWidth: dimensions.icons_stroke_width_large,
      borderColor: readableColor(colors.secondary, colors.base),
    },
    title: { ...fonts.small, color: colors.general_2, textAlign: 'center' },
  });

interface SquareIconCardProps {
  icon: IconComponent;
  title: string;
  onPress: () => void;
  /**
   * Marks the active layer for the eye as a border and for screen readers as the selected state.
   */
  showBorder: boolean;
}

/**
 * Active cards swap the shadow view's own border for the thicker coloured one, so the two are
 * never asked for together.
 */
function SquareIconCard({ icon, title, onPress, showBorder }: SquareIconCardProps) {
  const styles = useStyles(getStyles);
  return (
    <Touchable onPress={onPress} accessibilityState={{ selected: showBorder }} style={styles.card}>
      <ShadowView containerStyle={styles.square} style={showBorder && styles.active} removeBorder={showBorder}>
        <ThemeIcon icon={icon} />
      </ShadowView>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

interface MapLayersModalProps {
  /**
   * Held by the caller, which opens the modal through it; the backdrop here closes it through the
   * same ref.
   */
  modal: RefObject<BottomModalHandle | null>;
  /** Of the panel's upper right corner, in the window. */
  position: { top: number; right: number };
  isActive: (tag: string) => boolean;
  onPress: (tag: string) => void;
}

/** The layers that can lie over the map; it stays open while one switches them. */
export function MapLayersModal({ modal, position, isActive, onPress }: MapLayersModalProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The backdrop has to come before the panel: later siblings lie on top, so presses on the panel
  // don't reach the backdrop and close the modal. Its label gives people with a screen reader a
  // way to close as well. The position stands after the panel style in the list, so its values
  // win.
  return (
    <BottomModal ref={modal} fullScreen transparentBackground disableSwipe testID="MapLayersModal">
      <Pressable
        style={StyleSheet.absoluteFill}
        accessibilityLabel={t('close')}
        accessibilityRole="button"
        onPress={() => modal.current?.close()}
      />
      <ShadowView containerStyle={[styles.panel, position]}>
        <Text style={styles.heading} accessibilityRole="header">
          {t('map_details_modal')}
        </Text>
        <View style={styles.cards}>
          {getMapLayersMapping(theme).map(({ tag, title, icon }) => (
            <SquareIconCard
              key={tag}
              icon={icon}
              title={title}
              showBorder={isActive(tag)}
              onPress={() => onPress(tag)}
            />
          ))}
        </View>
      </ShadowView>
    </BottomModal>
  );
}
