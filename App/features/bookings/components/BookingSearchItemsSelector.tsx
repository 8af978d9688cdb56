/*
 * Lets the user choose the characteristics or the elements a room should have, and how many of
 * each. One component serves both filters: list picks the texts, the lookup fields and the request
 * from LISTS, and is also the key of the filter in the store. Options come through useLookup; a
 * picked option and a changed count both leave as the same action, and the rows are drawn from
 * what the store holds.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CounterBox } from '../../../ui/fields/CounterBox';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { DashedLine } from '../../shared/DashedLine';
import { useLookup } from '../../shared/lookups/useLookup';
import type { WantedItem } from '../bookingFilters';
import BookingActions, { lookups } from '../bookingSlice';
import { SearchSection, type SectionProps } from './SearchSection';

/** By the filter: its texts, and its lookup. */
const LISTS = {
  characteristics: {
    title: 'booking_characteristics_title',
    subTitle: 'booking_characteristics_subtitle',
    placeholder: 'booking_characteristics',
    screenName: 'booking_characteristics_select',
    fields: lookups.fields.characteristics,
    request: BookingActions.bookingCharacteristicsRequest,
  },
  elements: {
    title: 'booking_elements_title',
    subTitle: 'booking_elements_subtitle',
    placeholder: 'booking_elements',
    screenName: 'booking_elements',
    fields: lookups.fields.elements,
    request: BookingActions.bookingElementsRequest,
  },
} as const;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    explanation: { ...fonts.regular, color: colors.general_2 },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    name: { ...fonts.mediumRegular, flex: 1, color: colors.general_1 },
  });

interface ItemRowProps {
  item: WantedItem;
  /**
   * Gets the new count of the item, not the difference to the former one.
   */
  onCount: (count: number) => void;
}

/**
 * Keeps no count of its own: the number shown is the one in the item, so a press takes effect by
 * way of the store.
 */
function ItemRow({ item: { name, cantidad }, onCount }: ItemRowProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <CounterBox factor={1} value={cantidad} label={name ?? undefined} onPressCount={onCount} />
    </View>
  );
}

/** What the room should have, and how many of it. */
export function BookingSearchItemsSelector({ list, ...section }: SectionProps & { list: keyof typeof LISTS }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The texts are translation keys, put through t at render time. A further list needs an entry in
  // LISTS under the very name its filter has in the store.
  const { title, subTitle, placeholder, screenName, fields, request } = LISTS[list];
  // The result is spread into the selector below, before the props that are set there by hand, so
  // those win over a lookup prop of the same name.
  const lookup = useLookup('booking', fields, request);
  // The declared type lets the code below treat both filters alike.
  const items: readonly WantedItem[] = useSlice('booking', 'bookingFilters').bookingFilters[list];
  // Adding and recounting share this action. A picked option is rewritten to the shape of a
  // WantedItem with cantidad 1, and a cleared selection dispatches nothing. Changing a row from 1
  // to 2 sends the same item with cantidad 2. What a repeated item or a count of 0 does to the
  // list is for the reducer to decide. The rows use codigo as their key, so it has to be unique
  // within the list.
  const count = (item: WantedItem) => dispatch(BookingActions.countBookingItem(list, item));
  return (
    <SearchSection {...section} title={t(title)} summary={items.map(({ name }) => name)}>
      <Text style={styles.explanation}>{t(subTitle)}</Text>
      <FullScreenTextSelector
        {...lookup}
        searchingApi
        ninjaMode
        defaultValue={t(placeholder)}
        screenName={t(screenName)}
        onChange={(option) => option && count({ codigo: option.code, name: option.name, cantidad: 1 })}
      />
      {items.map((item, index) => (
        <Fragment key={item.codigo}>
          {index > 0 && <DashedLine color={colors.general_2_50} />}
          <ItemRow item={item} onCount={(cantidad) => count({ ...item, cantidad })} />
        </Fragment>
      ))}
    </SearchSection>
  );
}
