/*
 * Draws a scrolling bar of tabs and keeps the selected one in its own state. A press and the ref's
 * selectTab take the same path: a tab equal to the selected one is dropped, another is stored and
 * then reported through onSelectTab. The ref's resetTabIndex writes the state directly, without a
 * report. Tabs are compared by content, not by identity.
 */
import isEqual from 'fast-deep-equal';
import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, useWindowDimensions, type ViewStyle } from 'react-native';
import { accentColor } from '../../core/theme/readableColor';
import { scaleSize } from '../../core/theme/scaleSize';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';

interface TabBarHandle<Tab> {
  /** Selects the tab at the position and reports nothing. */
  resetTabIndex: (index: number) => void;
  /** As a press on the tab. */
  selectTab: (tab: Tab) => void;
}

export interface TabBarProps<Tab extends object> {
  ref?: Ref<TabBarHandle<Tab>>;
  tabs?: readonly Tab[];
  /**
   * Read only for the first selection, where it goes before defaultIndex; a later change doesn't
   * move the selection.
   */
  currentTab?: Tab;
  defaultIndex?: number;
  /** Absent: the tab's `name`. */
  getTabName?: (tab: Tab) => string | undefined;
  onSelectTab?: (tab: Tab) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Tab can be any object type, so the name is checked at run time; a tab without a text as name
 * gets no caption.
 */
const getName = (tab: object) => ('name' in tab && typeof tab.name === 'string' ? tab.name : undefined);

const getStyles = (theme: Theme) => {
  const { colors, fonts } = theme;
  return StyleSheet.create({
    scroll: { flexGrow: 0 },
    content: { flexGrow: 1 },
    tab: {
      flexGrow: 1,
      height: scaleSize(48),
      paddingHorizontal: scaleSize(16),
      justifyContent: 'center',
      borderBottomWidth: 2.5,
      borderBottomColor: colors.general_3,
    },
    selectedTab: { borderBottomColor: accentColor(theme) },
    text: {
      ...fonts.mediumRegular,
      textAlign: 'center',
      color: colors.general_2,
    },
  });
};

export function TabBar<Tab extends object>({
  ref,
  tabs,
  currentTab,
  defaultIndex = 0,
  getTabName = getName,
  onSelectTab,
  style,
}: TabBarProps<Tab>) {
  const { theme, isDark } = useTheme();
  const styles = useStyles(getStyles);
  // The window's width serves until the layout event brings the bar's own.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [selectedTab, setSelectedTab] = useState(currentTab ?? tabs?.[defaultIndex]);

  const selectTab = (tab: Tab) => {
    // Compared by content, so tabs that the caller builds anew at each render still match the
    // stored one, and a second press reports nothing.
    if (isEqual(tab, selectedTab)) return;
    setSelectedTab(tab);
    onSelectTab?.(tab);
  };
  // Without a dependency list the handle is renewed after each render, so selectTab compares with
  // the present selection and resetTabIndex reads the present tabs. An index outside the list
  // leaves no tab selected.
  useImperativeHandle(ref, () => ({ resetTabIndex: (index) => setSelectedTab(tabs?.[index]), selectTab }));

  if (!tabs?.length) return null;
  const selectedColor = isDark ? accentColor(theme) : theme.colors.general_1;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      contentContainerStyle={[styles.content, style]}
      accessibilityRole="tablist"
    >
      {tabs.map((tab, index) => {
        const selected = isEqual(tab, selectedTab);
        // The minimum width shares out the bar: at a width of 360, three tabs get at least 120
        // each. A longer name widens its tab, and the bar scrolls. The index can serve as key
        // because tabs have no id of their own.
        return (
          <Touchable
            key={index}
            style={[styles.tab, { minWidth: width / tabs.length }, selected && styles.selectedTab]}
            activeOpacity={1}
            onPress={() => selectTab(tab)}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
          >
            <Text style={[styles.text, selected && { color: selectedColor }]} numberOfLines={1}>
              {getTabName(tab)}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}
