/*
 * Edits the capacity part of the booking filters: which capacity counts, classroom or exam, and
 * the least and greatest number of people. The values live in the booking slice: a pressed tag or
 * a typed text is dispatched at once as a partial change, and the fields' starting values and the
 * summary are read from there. Local state holds only whether a field has the focus, which decides
 * if an error may show.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { FieldError } from '../../../ui/fields/FieldError';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { type BookingFilters, validationErrors } from '../bookingFilters';
import BookingActions from '../bookingSlice';
import { SearchSection, type SectionProps } from './SearchSection';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    explanation: { ...fonts.regular, color: colors.general_2 },
    range: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    bound: { flex: 1 },
  });

/**
 * A function rather than a constant, so the names are translated at render time and not once when
 * the module loads.
 */
const getBookingCapacityTags = () => [
  { tid: 'classroom' as const, name: t('booking_tagGroup_classroom') },
  { tid: 'exam' as const, name: t('booking_tagGroup_exam') },
];

/** For how many people the room should be. */
export function BookingSearchCapacitySelector(section: SectionProps) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { bookingFilters } = useSlice('booking', 'bookingFilters');
  // capacityTotal has three states: null means that nothing was chosen yet and preselects the
  // classroom tag, '' means that the user deselected the tag and selects none, and otherwise it is
  // the id of the chosen tag. Saving null on deselection would bring the classroom tag back.
  const { capacityTotal, minimunPersons, maximunPersons } = bookingFilters.capacity;
  // The first digits of a number are no bound yet.
  const [isTyping, setIsTyping] = useState(false);
  // Typing 100 as the maximum beside a minimum of 50 passes through 1 and 10; any error found for
  // these waits until the field loses the focus. The same flag marks both fields and shows the
  // text under them.
  const isWrong = !isTyping && validationErrors(bookingFilters).errorMaximum;
  // Callers pass only the field that changed, so the reducer has to keep the others.
  const save = (capacity: Partial<BookingFilters['capacity']>) =>
    dispatch(BookingActions.saveBookingFilters({ capacity }));
  // Shared by both fields, so focusing either one hides the error of the pair.
  const bound = {
    isNumeric: true,
    isWrong,
    onFocus: () => setIsTyping(true),
    onBlur: () => setIsTyping(false),
    style: styles.bound,
  };
  const [minimum, maximum] = [t('booking_input_minimum'), t('booking_input_maximum')];
  return (
    <SearchSection
      {...section}
      title={t('booking_title_capacity')}
      summary={[minimunPersons && `${minimum}: ${minimunPersons}`, maximunPersons && `${maximum}: ${maximunPersons}`]}
    >
      <TagGroup
        tags={getBookingCapacityTags()}
        defaultTagId={capacityTotal === null ? 'classroom' : capacityTotal || null}
        allowDeselectAll
        onPressTag={(tag) => save({ capacityTotal: tag ?? '' })}
        accessibilityLabel={t('booking_title_capacity')}
      />
      <Text style={styles.explanation}>{t('booking_subtitle_capacity')}</Text>
      <View>
        <View style={styles.range}>
          <FloatingLabelInputCard
            {...bound}
            label={minimum}
            defaultValue={minimunPersons ?? undefined}
            onChangeInput={(value) => save({ minimunPersons: value })}
          />
          <Text style={styles.explanation}>-</Text>
          <FloatingLabelInputCard
            {...bound}
            label={maximum}
            defaultValue={maximunPersons ?? undefined}
            onChangeInput={(value) => save({ maximunPersons: value })}
          />
        </View>
        <FieldError error={isWrong ? t('booking_maximum_error') : undefined} ground={colors.primary_90} />
      </View>
    </SearchSection>
  );
}
