/*
 * Shows a full-screen page with a list of options, under a header with a heading and an optional
 * search bar. It keeps no choice and filters nothing: the caller says which options are chosen,
 * gets each press and search text, and passes new options in. Loading, failure and emptiness are
 * told apart by combining the caller's flags with the state of the connection. The one state held
 * here is whether the connection message has asked for the loading sign.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { RetryButton } from '../buttons/RetryButton';
import { Touchable } from '../buttons/Touchable';
import { HeaderModal } from '../headers/HeaderModal';
import { ShadowSearchBar } from '../headers/ShadowSearchBar';
import { VirtualList } from '../lists/VirtualList';
import { ConnectionErrorMessage } from '../messages/ConnectionErrorMessage';
import { ErrorMessage } from '../messages/ErrorMessage';
import { Loading } from '../messages/Loading';
import { ServiceErrorMessage } from '../messages/ServiceErrorMessage';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { ScreenViewModal } from '../screens/ScreenViewModal';
import { BottomModal, type BottomModalHandle } from '../sheets/BottomModal';

/**
 * Options can be any objects, as their names and whether they are chosen are asked of the caller.
 */
export interface ScreenModalProps<Option extends object> {
  ref?: Ref<BottomModalHandle>;
  options: readonly Option[];
  /**
   * Asked for each row drawn, so several options may be chosen at once.
   */
  isChosen: (option: Option) => boolean;
  getItemName: (option: Option) => string;
  /**
   * A press does nothing else: closing the page after a choice is up to the caller.
   */
  onSelect: (option: Option) => void;
  onClose: () => void;
  onModalHide?: () => void;
  /**
   * Handed to the list, for callers that load their options in parts.
   */
  onEndReached?: () => void;
  title?: string;
  label?: string;
  /** The heading is the label alone. */
  labelComplete?: boolean;
  /**
   * While it is true the loading sign shows, and the empty message and the retry button are held
   * back.
   */
  loading?: boolean;
  /** Some options couldn't be loaded. */
  hasFailed?: boolean;
  /**
   * Called by the retry button, which needs a failure, a connection and no loading under way.
   */
  onRetry: () => void;
  showSearch?: boolean;
  /**
   * Gets the text from the search bar; the options stay as they are until the caller passes
   * others.
   */
  onSearch?: (text?: string) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.general_background },
    heading: { ...fonts.mediumBold, color: colors.general_1, margin: dimensions.margin_m },
    search: { marginBottom: dimensions.margin_m },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_xxxl,
      marginHorizontal: dimensions.margin_m,
      paddingVertical: dimensions.margin_m,
    },
    separated: { borderTopWidth: dimensions.border_s, borderTopColor: colors.general_3 },
    disabled: { opacity: 0.5 },
    name: { ...fonts.mediumSmall, color: colors.general_2, flex: 1 },
    notedName: { ...fonts.mediumSmall, color: colors.general_2, flexShrink: 1 },
    note: { ...fonts.mediumSmall, color: colors.general_2, flexShrink: 0, maxWidth: '50%' },
    bar: { width: 1, alignSelf: 'stretch', marginHorizontal: dimensions.margin_s, backgroundColor: colors.secondary },
  });

/** What an option may say of itself. */
interface OptionMarks {
  /**
   * Blocks presses on the row and fades its name, but not its note.
   */
  disabled?: boolean;
  /** A note beside the name. */
  selected?: string;
}

/** The page on which one of many options is chosen. */
export function ScreenModal<Option extends object>({
  ref,
  options,
  isChosen,
  getItemName,
  onSelect,
  onClose,
  onModalHide,
  onEndReached,
  title,
  label = '',
  labelComplete,
  loading,
  hasFailed,
  onRetry,
  showSearch = true,
  onSearch,
}: ScreenModalProps<Option>) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  // Set by the connection message through `setLoading`, apart from the caller's `loading`; either
  // one shows the loading sign.
  const [isWaiting, setIsWaiting] = useState(false);

  // The label is put in lower case because it continues a sentence; a complete label keeps its
  // capitals. The result also names the modal for screen readers.
  const heading = labelComplete ? label : `${t('selection_modal_label')} ${label.toLowerCase()}`;
  // The options are asked for again when the connection is back.
  const failure = isConnected ? <ServiceErrorMessage /> : <ConnectionErrorMessage setLoading={setIsWaiting} />;
  // The header is handed to the list as a function, so it is part of the list rather than a bar
  // above it.
  const renderHeader = () => (
    <>
      <HeaderModal title={title} goBack={onClose} />
      <Text style={styles.heading}>{heading}</Text>
      {showSearch && <ShadowSearchBar onNewSearch={onSearch} disabledParsed style={styles.search} />}
    </>
  );
  // Draws one row. The line between rows is the top border of each row but the first, so none
  // appears above the list.
  const renderOption = (option: Option, index: number) => {
    // The marks are read from the option itself, whatever its type; one without these fields is
    // enabled and has no note.
    const { disabled, selected: note }: OptionMarks = option;
    const selected = isChosen(option);
    // A note takes the place of the check icon: a chosen option with a note shows its state to
    // screen readers alone. With a note the name may shrink but doesn't grow, so the bar and the
    // note follow right after it.
    return (
      <Touchable
        style={[styles.row, index > 0 && styles.separated]}
        onPress={() => onSelect(option)}
        disabled={disabled}
        accessibilityState={{ selected, disabled }}
      >
        <Text style={[note ? styles.notedName : styles.name, disabled && styles.disabled]}>{getItemName(option)}</Text>
        {!!note && (
          <>
            <View style={styles.bar} />
            <Text style={styles.note}>{note}</Text>
          </>
        )}
        {selected && !note && <ThemeIcon icon={images.check} small />}
      </Touchable>
    );
  };
  // The empty message waits until loading is over, or a list about to be filled would first say
  // that it has nothing. After a failure it gives the reason, with or without a connection;
  // otherwise it is the general message. The retry button is left out when offline, where trying
  // again can't help yet.
  return (
    <BottomModal ref={ref} fullScreen onModalHide={onModalHide} accessibilityLabel={heading} testID="ScreenModal">
      <ScreenViewModal fullScreen style={styles.page}>
        <VirtualList
          rows={options}
          renderItem={renderOption}
          renderHeader={renderHeader}
          renderEmptyMessage={!loading && (hasFailed ? failure : <ErrorMessage />)}
          renderFooter={() => hasFailed && isConnected && !loading && <RetryButton onPress={onRetry} />}
          paddingBottom={dimensions.margin_xl}
          onEndReached={onEndReached}
        />
        {(loading || isWaiting) && <Loading />}
      </ScreenViewModal>
    </BottomModal>
  );
}
