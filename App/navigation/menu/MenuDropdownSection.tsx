/*
 * Draws the first area of the menu as a block whose header folds its content out and in. One
 * animated level between 0 and 1 drives the content's height, its opacity and the height of the
 * curve below, so the three move together. Two flags go with it: isVisible turns over at the
 * press, while isDrawn stays true until a closing has run to its end. A parent can open the block
 * through the ref but can't close it that way.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { universityName } from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import type { MenuArea, ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/buttons/FullButton';
import { Touchable } from '../../ui/buttons/Touchable';
import { useScreenWidth } from '../../ui/hooks/useScreenWidth';
import { CurveShape, curveHeight } from './CurveShape';
import { MenuSection } from './MenuSection';

const UNIVERSITY = ScreenCodes.services.university;
/**
 * Milliseconds for an opening or a closing, also for one that turns back halfway.
 */
const DURATION = 200;

export interface MenuDropdownSectionHandle {
  open: () => void;
}

interface MenuDropdownSectionProps {
  ref?: Ref<MenuDropdownSectionHandle>;
  data?: MenuArea;
  onPressItem: (entry: ScreenEntry) => void;
  buttons?: ReactNode;
  availableScreens?: readonly string[] | null;
  /**
   * Heeded at mount alone, as it merely seeds the state; a later change needs a new key to take
   * effect.
   */
  openByDefault?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    block: { backgroundColor: colors.primary },
    head: {
      minHeight: dimensions.margin_xxxl,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: dimensions.margin_m,
    },
    name: { ...fonts.roboto_bold_18, flex: 1, color: readableColor(colors.white, colors.primary) },
    window: { overflow: 'hidden' },
    // Out of the flow, so that its whole height is known while little or nothing of it shows.
    content: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: dimensions.margin_s },
    closed: { display: 'none' },
    university: { marginHorizontal: dimensions.margin_m },
  });

/** The institution's own area at the top of the menu: a coloured block that opens and ends in a curve. */
export function MenuDropdownSection({
  ref,
  data,
  onPressItem,
  buttons,
  availableScreens,
  openByDefault = false,
}: MenuDropdownSectionProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const width = useScreenWidth();
  const university = useAppSelector((state) => universityName(state.config.appConfig));
  const [isVisible, setIsVisible] = useState(openByDefault);
  // Closed, the content is out of the reach of the keyboard and the screen reader too.
  const [isDrawn, setIsDrawn] = useState(openByDefault);
  // Stays 0 until the first layout. Layouts of height 0, which come from display none, are passed
  // over, so a reopening starts from the last measured height.
  const [contentHeight, setContentHeight] = useState(0);
  // Multiplied by the measured height: with content of 300, a level of 0.5 gives a window of 150.
  const visibilityLevel = useRef(new Animated.Value(openByDefault ? 1 : 0)).current;

  const toggleVisibility = () => {
    const toValue = isVisible ? 0 : 1;
    // The native driver can't animate height, so this runs in JavaScript. A press in mid-animation
    // stops the running one, whose callback then gets finished as false and leaves isDrawn to the
    // newer animation.
    Animated.timing(visibilityLevel, {
      toValue,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setIsDrawn(!isVisible));
    // Set at the start in both directions: an opening needs the content laid out to learn its
    // height, and a closing needs it on show until the window is shut.
    setIsDrawn(true);
    setIsVisible(!isVisible);
  };
  // Without a dependency list the handle is made anew at each render, so open sees the current
  // isVisible. Calling it on an open block does nothing, where a bare toggle would close it.
  useImperativeHandle(ref, () => ({ open: () => !isVisible && toggleVisibility() }));

  const hasUniversity = Boolean(availableScreens?.includes(UNIVERSITY));
  // Stands after the hooks, which must run in every render. The buttons alone don't keep the
  // block; it takes menu items or the university's screen.
  if (!data || (!hasUniversity && data.menuItems.length === 0)) return null;

  const Chevron = isVisible ? images.chevronUp : images.chevronDown;
  const white = readableColor(colors.white, colors.primary);
  return (
    <View testID="MenuDropdownSection">
      <View style={styles.block}>
        <Touchable
          style={styles.head}
          activeOpacity={1}
          onPress={toggleVisibility}
          accessibilityState={{ expanded: isVisible }}
          accessibityText={`${data.name ?? ''}. ${t(isVisible ? 'dropdown_visible' : 'dropdown_hidden')}`}
        >
          <Text style={styles.name}>{data.name}</Text>
          <Chevron
            width={dimensions.icon_size}
            height={dimensions.icon_size}
            stroke={white}
            strokeWidth={dimensions.icons_stroke_width}
          />
        </Touchable>
        <Animated.View
          style={[
            styles.window,
            { height: Animated.multiply(visibilityLevel, contentHeight), opacity: visibilityLevel },
          ]}
        >
          <View
            style={[styles.content, !isDrawn && styles.closed]}
            onLayout={({ nativeEvent }) => nativeEvent.layout.height > 0 && setContentHeight(nativeEvent.layout.height)}
          >
            {hasUniversity && (
              <FullButton
                useTransparentStyle
                title={t('menu_about_university', { university })}
                onPress={() => onPressItem({ key: UNIVERSITY })}
                style={styles.university}
              />
            )}
            <MenuSection items={data.menuItems} onPress={onPressItem} showTitle={false} isInstitutional />
            {buttons}
          </View>
        </Animated.View>
      </View>
      <Animated.View style={{ height: Animated.multiply(visibilityLevel, curveHeight(width)), overflow: 'hidden' }}>
        <CurveShape width={width} />
      </Animated.View>
    </View>
  );
}
