import isEqual from 'fast-deep-equal';
import { type Ref, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { parseTextLower } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { useFieldValue } from '../hooks/useFieldValue';
import { useOnChange } from '../hooks/useOnChange';
import { useWait } from '../hooks/useWait';
import { usePages } from '../lists/usePages';
import { showToast } from '../messages/showToast';
import type { BottomModalHandle } from '../sheets/BottomModal';
import { announceChoice } from './announceChoice';
import { ScreenModal } from './ScreenModal';
import { SelectorCard } from './SelectorCard';

export interface FullScreenTextSelectorHandle<Option> {
  /** Makes the option the choice, or clears it, and reports nothing. */
  select: (option?: Option | null) => void;
  /** Call it before the options of another question are loaded: a choice that they lack is given up. */
  resetPagination: () => void;
  openModal: () => void;
}

export interface FullScreenTextSelectorProps<Option extends object> {
  ref?: Ref<FullScreenTextSelectorHandle<Option>>;
  /** All options, or the page of them received last. */
  options?: readonly Option[] | null;
  onChange?: (option: Option | null) => void;
  /** The choice that the caller holds: the field follows its changes. */
  value?: Option | null;
  /** The choice at first, and whenever the chosen option is no longer there. */
  defaultOption?: Option | null;
  /** The placeholder, and the small label above a choice. */
  defaultValue?: string;
  /** The label of the page and for screen readers, in place of `defaultValue`. */
  defaultLabel?: string;
  /** The title of the page. */
  screenName?: string;
  itemName?: (option: Option) => string | null | undefined;
  /** Tells the chosen option among the others; without a key the whole records are compared. */
  itemKey?: (option: Option) => unknown;
  /** Loads a page of options. Page 0 is asked for each time the selector opens. */
  getNewPage?: (searchText: string | undefined, page: number) => void;
  hasMorePages?: boolean;
  loading?: boolean;
  /** Searches through `getNewPage` instead of among the loaded options. */
  searchingApi?: boolean;
  showSearch?: boolean;
  isDeselectable?: boolean;
  resetAfterUpdate?: boolean;
  required?: boolean;
  disabled?: boolean;
  numberOfLines?: number;
  labelComplete?: boolean;
  /** Reports each pressed option and keeps no choice. */
  ninjaMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ANNOUNCEMENT_TIME = 1000;

// In a row of fields the cards end on one line.
const styles = StyleSheet.create({ card: { flexGrow: 1 } });

const getName = (option: { name?: string }) => option.name;
const getKey = (option: { codigo_programa?: unknown }) => option.codigo_programa;

/** A field whose value is chosen on a page of its own. */
export function FullScreenTextSelector<Option extends object>({
  ref,
  options,
  onChange,
  value,
  defaultOption,
  defaultValue,
  defaultLabel,
  screenName,
  itemName = getName,
  itemKey = getKey,
  getNewPage,
  hasMorePages,
  loading,
  searchingApi,
  showSearch,
  isDeselectable = true,
  resetAfterUpdate,
  required,
  disabled,
  numberOfLines,
  labelComplete,
  ninjaMode,
  style,
}: FullScreenTextSelectorProps<Option>) {
  const [selectedOption, setSelectedOption] = useFieldValue(value, defaultOption ?? null);
  /** Sent to the loader. */
  const [searchText, setSearchText] = useState<string>();
  /** Sought among the loaded options. */
  const [filterText, setFilterText] = useState('');
  const modal = useRef<BottomModalHandle>(null);
  const wait = useWait();

  const { rows, reset, requestNext, retry, isRepeating } = usePages({
    newPageData: options,
    disablePagination: !hasMorePages,
    requestNewPage: (page) => getNewPage?.(searchText, page),
  });

  /** What came without a search; it is shown again until page 0 has come anew. */
  const [allOptions, setAllOptions] = useState(rows);
  const [lastRows, setLastRows] = useState(rows);
  if (rows !== lastRows) {
    setLastRows(rows);
    if (!searchText) setAllOptions(rows);
  }
  const isNewQuestion = useRef(false);
  const load = (text?: string) => {
    reset();
    setSearchText(text);
    getNewPage?.(text, 0);
  };
  const search = (text?: string) => (searchingApi ? load(text) : setFilterText(text ?? ''));

  const isOpen = useRef(false);
  const isTaken = useRef(false);
  const openModal = () => {
    isOpen.current = true;
    isTaken.current = false;
    if (getNewPage) load();
    modal.current?.open();
  };
  useImperativeHandle(ref, () => ({
    select: (option = null) => setSelectedOption(option),
    resetPagination: () => {
      reset();
      setAllOptions([]);
      isNewQuestion.current = true;
    },
    openModal,
  }));

  const isChosen = (option: Option) => {
    if (!selectedOption) return false;
    const key = itemKey(selectedOption) ?? undefined;
    return key === undefined ? isEqual(option, selectedOption) : isEqual(itemKey(option), key);
  };
  useOnChange(rows, () => {
    if (searchText || ninjaMode || (!selectedOption && !defaultOption)) return;
    const isThere = rows.some(isChosen);
    // A page of many doesn't tell that the choice is gone, nor an empty list: a failure may look like one. And while
    // this selector is closed, another one may search in the same lookup.
    const isWhole = !hasMorePages && rows.length > 0 && (!getNewPage || isOpen.current);
    const canTell = !selectedOption || isWhole || isNewQuestion.current;
    isNewQuestion.current = false;
    if (!resetAfterUpdate && (isThere || !canTell)) return;
    setSelectedOption(defaultOption ?? null);
    onChange?.(defaultOption ?? null);
  });

  const nameOf = (option: Option) => itemName(option) ?? '';
  const press = async (option: Option) => {
    // A second tap while the page is leaving would take the choice back.
    if (isTaken.current) return;
    isTaken.current = true;
    const hasListener = await announceChoice(nameOf(option), true);
    if (hasListener && !(await wait(ANNOUNCEMENT_TIME))) return;
    const choice = isChosen(option) ? null : option;
    if (ninjaMode) {
      onChange?.(option);
    } else if (choice || isDeselectable) {
      setSelectedOption(choice);
      onChange?.(choice);
    }
    modal.current?.close();
  };

  const hasFailed = !options && !loading && Boolean(getNewPage);
  const shownOptions = useMemo(() => {
    if (searchText) return hasFailed ? [] : rows;
    const sought = parseTextLower(filterText);
    return sought ? allOptions.filter((option) => parseTextLower(nameOf(option)).includes(sought)) : allOptions;
  }, [rows, allOptions, searchText, filterText, hasFailed]);
  // A choice can be taken back also where the options lack it: it may be on a later page, or they couldn't be loaded.
  const canLackChoice = isDeselectable && !ninjaMode && !loading && !searchText && !filterText;
  const listedOptions = useMemo(() => {
    const isLacking = canLackChoice && selectedOption && !shownOptions.some(isChosen);
    return isLacking ? [selectedOption, ...shownOptions] : shownOptions;
  }, [canLackChoice, selectedOption, shownOptions]);

  const requestMore = () => {
    if (!loading && !hasFailed) requestNext();
  };
  // What is sought may be on a page that is still to come.
  useLayoutEffect(() => {
    if (filterText && shownOptions.length === 0) requestMore();
  }, [shownOptions]);
  const isSeeking = !!filterText && shownOptions.length === 0 && !!hasMorePages && !!options?.length && !isRepeating;

  const isConnected = useIsConnected();
  useOnChange(isConnected, () => {
    if (isConnected && hasFailed && isOpen.current) retry();
  });

  // The options that are there would look like all.
  useOnChange(hasFailed, () => {
    if (!hasFailed || !isOpen.current || listedOptions.length === 0) return;
    showToast({ type: 'error', text2: t('service_error_description') });
  });

  return (
    <View style={style}>
      <SelectorCard
        value={selectedOption ? nameOf(selectedOption) : undefined}
        label={selectedOption ? defaultValue : undefined}
        defaultValue={defaultValue}
        defaultLabel={defaultLabel}
        // What was loaded last needn't be all, and before the first opening nothing is.
        options={getNewPage ? undefined : options}
        required={required}
        disabled={disabled}
        numberOfLines={numberOfLines}
        onPress={openModal}
        style={styles.card}
      />
      <ScreenModal
        ref={modal}
        options={listedOptions}
        isChosen={isChosen}
        getItemName={nameOf}
        onSelect={press}
        onClose={() => modal.current?.close()}
        onModalHide={() => {
          isOpen.current = false;
          setFilterText('');
        }}
        onEndReached={requestMore}
        title={screenName}
        label={defaultLabel ?? defaultValue}
        labelComplete={labelComplete}
        loading={loading || (isSeeking && isConnected)}
        hasFailed={hasFailed || (isSeeking && !isConnected)}
        onRetry={retry}
        showSearch={showSearch}
        onSearch={search}
      />
    </View>
  );
}
