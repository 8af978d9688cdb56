/*
 * Stacks a Header, an optional subtitle, chips and a search field into one column. It keeps no
 * state: active tags and search text come from the owner, and presses and edits go back through
 * callbacks. Props with a header, tags or search prefix are renamed for the child they belong to,
 * and what remains is spread onto the search bar.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BasicTags, type BasicTagsProps } from '../chips/BasicTags';
import type { TagKey } from '../chips/tagItem';
import { Header } from './Header';
import type { SearchBarHandle } from './SearchBar';
import { ShadowSearchBar, type ShadowSearchBarProps } from './ShadowSearchBar';

/**
 * The part that reaches ShadowSearchBar under the same names. A prop added here needs no other
 * change, as the component passes on whatever it doesn't take out by name.
 */
type SearchProps = Pick<
  ShadowSearchBarProps,
  | 'searchText'
  | 'placeHolder'
  | 'onChangeText'
  | 'onSubmit'
  | 'onPressCloseButton'
  | 'advancedSearch'
  | 'onPressAdvancedSearch'
  | 'showFiltersIndicator'
>;

/**
 * Key ties the tags, the active ones and the pressed one to the same set of keys.
 */
export interface FullHeaderProps<Key extends TagKey = TagKey>
  extends SearchProps,
    Pick<BasicTagsProps<Key>, 'tags' | 'activeTags' | 'onPressTag'> {
  headerTitle?: string;
  /**
   * Goes to the Header as its screenId, which brings the favourite button.
   */
  headerScreenId?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /** Rendered right under the bar. */
  subtitleComponent?: ReactNode;
  /**
   * Not enough alone: tags and activeTags must be given too. An empty activeTags array will do, so
   * chips can show with none chosen.
   */
  showTags?: boolean;
  tagsAllowMultipleSelection?: boolean;
  tagsAllowDeselectAll?: boolean;
  tagsStyle?: StyleProp<ViewStyle>;
  /**
   * Independent of showTags; the field comes below the chips when both are shown.
   */
  showSearchBar?: boolean;
  /**
   * Lets the owner read the text during editing or set it without a report.
   */
  searchBarRef?: Ref<SearchBarHandle>;
  /** Called when editing ends, not while typing. */
  onSearch?: (text?: string) => void;
  searchStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Each part brings half a margin, so two neighbours such as the chips and the field add up to a
 * whole one, and a part left out leaves no gap of its own.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    column: { marginBottom: dimensions.margin_m / 2 },
    header: { marginBottom: dimensions.margin_m / 2 },
    tags: { marginTop: dimensions.margin_m / 2 },
    search: { marginVertical: dimensions.margin_m / 2 },
  });

/** The head of a list screen: its bar, and under it chips and a search field. */
export function FullHeader<Key extends TagKey = TagKey>({
  headerTitle,
  headerScreenId,
  headerStyle,
  subtitleComponent,
  showTags,
  tags,
  activeTags,
  onPressTag,
  tagsAllowMultipleSelection,
  tagsAllowDeselectAll,
  tagsStyle,
  showSearchBar,
  searchBarRef,
  onSearch,
  searchStyle,
  style,
  testID = 'FullHeader',
  ...search
}: FullHeaderProps<Key>) {
  const styles = useStyles(getStyles);
  return (
    <View style={[styles.column, style]} testID={testID}>
      <Header title={headerTitle} screenId={headerScreenId} style={[styles.header, headerStyle]} />
      {subtitleComponent}
      {showTags && tags && activeTags && (
        <View style={styles.tags}>
          <BasicTags
            tags={tags}
            activeTags={activeTags}
            onPressTag={onPressTag}
            allowMultipleSelection={tagsAllowMultipleSelection}
            allowDeselectAll={tagsAllowDeselectAll}
            style={tagsStyle}
          />
        </View>
      )}
      {showSearchBar && (
        <ShadowSearchBar {...search} ref={searchBarRef} onEndEditing={onSearch} style={[styles.search, searchStyle]} />
      )}
    </View>
  );
}
