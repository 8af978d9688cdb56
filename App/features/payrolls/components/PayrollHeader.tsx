/*
 * Lets the employee choose which pay to see, and draws what usePayroll hands over without keeping
 * any state of its own. One selector sets a single month; in a period two of them set its first
 * and last month from the same list. The button switches between both ways, and the tags choose
 * among the collectives once these are known.
 */
import { StyleSheet, View } from 'react-native';
import { parseDateMonthYear } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useLargeLetters } from '../../../ui/hooks/useLetterScale';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import type { PayrollRange } from '../RenumerationsApi';
import type { usePayroll } from '../usePayroll';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    months: { gap: dimensions.margin_s, marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    row: { flexDirection: 'row' },
    month: { flex: 1 },
    period: { alignSelf: 'flex-end', marginHorizontal: dimensions.margin_m, paddingVertical: dimensions.margin_s },
  });

interface MonthSelectorProps {
  /**
   * Null until the months have come; an empty list means that there is no payslip.
   */
  months: readonly PayrollRange[] | null;
  value?: PayrollRange;
  onChange: (month?: PayrollRange) => void;
  /** Which end of a period it is. */
  label?: string;
}

/**
 * This text is both what is read and the key of the option, so two months in one list must not
 * share it.
 */
const nameOf = ({ startDate }: PayrollRange) => parseDateMonthYear(startDate);

/**
 * The label goes to the field only when there is a value; without one the placeholder for months
 * takes its place, even in a period.
 */
function MonthSelector({ months, value, onChange, label }: MonthSelectorProps) {
  const styles = useStyles(getStyles);
  // With large letters the months stand one below the other, and then lose the flex that shares
  // out the width of a row.
  const isRow = !useLargeLetters();
  return (
    <FullScreenTextSelector
      options={months}
      value={value}
      onChange={(month) => onChange(month ?? undefined)}
      itemName={nameOf}
      itemKey={nameOf}
      defaultValue={value && label ? label : t('renumerations_months_placeholder')}
      numberOfLines={2}
      screenName={useMenuEntry()?.title ?? undefined}
      isDeselectable={false}
      style={isRow && styles.month}
    />
  );
}

/** Which pay is on show: its month or months, and the collective. */
export function PayrollHeader({ payroll }: { payroll: ReturnType<typeof usePayroll> }) {
  const styles = useStyles(getStyles);
  const isRow = !useLargeLetters();
  // Both start and end are whole months: a period runs from the first day of start to the last day
  // of end. Outside a period chooseMonth sets both to the same month, so showing start alone is
  // enough.
  const { months, start, end, isPeriod, collectives, collective } = payroll;
  return (
    <>
      <ServiceHeader />
      <View style={[styles.months, isRow && styles.row]}>
        {isPeriod ? (
          <>
            <MonthSelector months={months} value={start} onChange={payroll.chooseStart} label={t('from_date')} />
            <MonthSelector months={months} value={end} onChange={payroll.chooseEnd} label={t('to_date')} />
          </>
        ) : (
          <MonthSelector months={months} value={start} onChange={payroll.chooseMonth} />
        )}
      </View>
      <Button
        label={t(isPeriod ? 'renumerations_need_month' : 'renumerations_need_period')}
        onPress={payroll.togglePeriod}
        style={styles.period}
      />
      {collectives && (
        <BasicTags
          tags={collectives}
          activeTags={collective && [collective.tid]}
          onPressTag={([tid]) => payroll.chooseCollective(tid)}
          allowMultipleSelection={false}
          allowDeselectAll={false}
          accesibilityLabel={t('category')}
        />
      )}
    </>
  );
}
