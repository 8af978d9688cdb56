/*
 * Asks where the room should be: first the campus, then the building, the type of space and the
 * space itself. Only the campus is handled here, with its choice saved in the booking filters;
 * each of the other three is left to a PlaceSelector that is told which place it stands for. The
 * summary reads all four from the store.
 */
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullScreenTextSelector, type FullScreenTextSelectorHandle } from '../../../ui/fields/FullScreenTextSelector';
import { useMenuEntry } from '../../shared/menuEntry';
import type { BookingOption } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { PlaceSelector } from './PlaceSelector';
import { SearchSection, type SectionProps } from './SearchSection';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ explanation: { ...fonts.regular, color: colors.general_2 } });

/** Where the room should be. */
export function BookingSearchSelector(section: SectionProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const selector = useRef<FullScreenTextSelectorHandle<BookingOption>>(null);
  const screenName = useMenuEntry()?.title ?? undefined;
  // Two things are called campus here: the one from the slice is the list of options, and the one
  // in the filters is the selected option, renamed to chosen.
  const { campus, bookingFilters } = useSlice('booking', 'campus', 'bookingFilters');
  const { campus: chosen, build, typeOfSpace, space } = bookingFilters.spaces;

  // Clearing the field falls back to the first campus, or to null while the list is absent or
  // empty. With campuses A and B, clearing B selects A. The selector is told through its ref
  // because it reported null itself and has to show the fallback; the same option is then saved,
  // so the field and the filters agree.
  const choose = (option: BookingOption | null) => {
    const next = option ?? campus?.[0] ?? null;
    selector.current?.select(next);
    dispatch(BookingActions.saveBookingFilters({ spaces: { campus: next } }));
  };
  return (
    <SearchSection
      {...section}
      title={t('booking_title_selector')}
      summary={[chosen, build, typeOfSpace, space].map((option) => option?.name)}
    >
      <Text style={styles.explanation}>{t('booking_search_subtitle_selector')}</Text>
      <FullScreenTextSelector
        ref={selector}
        options={campus}
        value={chosen}
        itemKey={({ code }) => code}
        onChange={choose}
        defaultValue={t('onboarding_campus_title')}
        screenName={screenName}
      />
      <PlaceSelector place="build" />
      <PlaceSelector place="typeOfSpace" />
      <PlaceSelector place="space" />
    </SearchSection>
  );
}
