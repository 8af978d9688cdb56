/*
 * Draws the coloured bar with its leave button, title, right-hand buttons and search, and below it
 * an optional drop-down. It holds no state of its own: isSearching comes in as a prop and the
 * toggle's reports go out through setIsSearching. During a search the title and the other
 * right-hand buttons are taken out, while the drop-down stays mounted and is merely hidden. The
 * refs go straight to the drop-down and the toggle, so the owner can command both.
 */
import type { ReactNode, Ref } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BackButton } from '../buttons/BackButton';
import { CloseButton } from '../buttons/CloseButton';
import { FavoriteButton } from '../buttons/FavoriteButton';
import { DropDownText, type DropDownTextHandle, type DropDownTextProps } from '../fields/DropDownText';
import { SearchToggle, type SearchToggleHandle } from './SearchToggle';

export interface HeaderLayoutProps<Item extends object> {
  /**
   * An empty title is treated like an absent one, and no text is rendered.
   */
  title?: string;
  /** The menu entry that the screen belongs to: shows its favourite button. */
  screenId?: string;
  goBack?: () => void;
  /**
   * Swaps the back button for a close button; both call the same goBack.
   */
  close?: boolean;
  /**
   * A function rather than a node, so it isn't called at all during a search.
   */
  customComponentRight?: () => ReactNode;
  useSearch?: boolean;
  onSearch?: (text?: string) => void;
  onStopSearching?: () => void;
  /**
   * Its presence brings the drop-down, even when the list is empty. The first item is the default
   * choice.
   */
  dropDownItems?: readonly Item[];
  /** The chosen one, where the owner keeps the choice. */
  dropDownItem?: Item;
  getItemTitle?: DropDownTextProps<Item>['getItemTitle'];
  onSelectDropDown?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * What Header adds to drive the search and the drop-down. HeaderModal gives none of it, and an
 * absent isSearching counts as no search.
 */
interface HeaderContentProps<Item extends object> extends HeaderLayoutProps<Item> {
  dropDownRef?: Ref<DropDownTextHandle>;
  searchRef?: Ref<SearchToggleHandle>;
  isSearching?: boolean;
  setIsSearching?: (isSearching: boolean) => void;
}

/**
 * The title fills the space between the two sides. The right side keeps a minimum width equal to
 * the bar's height, so the title doesn't run to the edge when there are no buttons. During a
 * search that side grows with flex 1 into the space that the title gave up.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    bar: {
      backgroundColor: colors.primary,
      height: dimensions.margin_xxxl,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: {
      ...fonts.title2,
      color: readableColor(colors.white, colors.primary),
      flex: 1,
      textAlign: 'center',
      textAlignVertical: 'center',
    },
    right: { minWidth: dimensions.margin_xxxl, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    searching: { flex: 1 },
    hidden: { display: 'none' },
    searchField: { marginRight: dimensions.margin_m },
  });

export function HeaderContent<Item extends object>({
  title,
  screenId,
  goBack,
  close,
  customComponentRight,
  useSearch,
  onSearch,
  onStopSearching,
  dropDownItems,
  dropDownItem,
  getItemTitle,
  onSelectDropDown,
  style,
  dropDownRef,
  searchRef,
  isSearching,
  setIsSearching,
}: HeaderContentProps<Item>) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // White where it can be read on the primary colour, otherwise what readableColor gives; the
  // title's style asks for the same pair, so text and icons match.
  const iconColor = readableColor(colors.white, colors.primary);
  // Chosen as a component, so both kinds get the same props in one place below.
  const LeaveButton = close ? CloseButton : BackButton;
  // On Android the whole bar is also an accessible header named by the title; elsewhere only the
  // title text has that role. The owner's style goes to the outer view, around both the bar and
  // the drop-down.
  return (
    <View style={style}>
      <View
        style={styles.bar}
        {...(Platform.OS === 'android' && {
          accessible: true,
          accessibilityLabel: title,
          accessibilityRole: 'header',
          importantForAccessibility: 'yes',
        })}
      >
        <LeaveButton goBack={goBack} iconColor={iconColor} />
        {!isSearching && !!title && (
          <Text style={styles.title} numberOfLines={1} accessibilityRole="header" testID="title">
            {title}
          </Text>
        )}
        <View style={[styles.right, isSearching && styles.searching]}>
          {!isSearching && screenId && <FavoriteButton screenId={screenId} iconColor={iconColor} />}
          {!isSearching && customComponentRight?.()}
          {useSearch && (
            <SearchToggle
              ref={searchRef}
              onSearch={onSearch}
              onStopSearching={onStopSearching}
              onToggleSearch={setIsSearching}
              iconColor={iconColor}
              inputContainerStyle={styles.searchField}
            />
          )}
        </View>
      </View>
      {dropDownItems && (
        <DropDownText
          ref={dropDownRef}
          // Only hidden during a search, so that it comes back with the item that was chosen.
          style={isSearching && styles.hidden}
          items={dropDownItems}
          item={dropDownItem}
          defaultIndex={0}
          getItemTitle={getItemTitle}
          onSelect={onSelectDropDown}
        />
      )}
    </View>
  );
}
