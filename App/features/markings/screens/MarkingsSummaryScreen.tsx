import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseDateMonthYear, parseFullDateReducedFormat, parseMonthWeekDate } from '../../../core/DateUtils';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { TabBar } from '../../../ui/chips/TabBar';
import { CalendarPicker } from '../../../ui/fields/CalendarPicker';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { Header } from '../../../ui/headers/Header';
import { useClock } from '../../../ui/hooks/useClock';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import { monthsUntil, type Period } from '../../shared/rrhh/months';
import { MarkingCard } from '../components/MarkingCard';
import { MarkingSummaryCard } from '../components/MarkingSummaryCard';
import MarkingsActions, { type MarkingDay, type MarkingsSummary } from '../markingsSlice';
import { defaultWeek, weeksOf } from '../periods';
import { useMarkingTypes } from '../useMarkingTypes';
import { useNextTry } from '../useNextTry';

type PeriodKey = 'day' | 'week' | 'month';

const getMarkingSummaryTypesMapping = () =>
  [
    { tid: 'markings', name: t('markings_label') },
    { tid: 'summary', name: t('markings_summary') },
  ] as const;

const getMarkingsPeriodsMapping = () =>
  [
    { tid: 'day', name: t('day') },
    { tid: 'week', name: t('week') },
    { tid: 'month', name: t('month') },
  ] as const;

const monthName = ({ startDate }: Period) => parseDateMonthYear(startDate);
const weekName = ({ startDate, endDate }: Period) =>
  [startDate, endDate].map((day) => parseFullDateReducedFormat(day)).join(' - ');

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    periods: { marginTop: dimensions.margin_m },
    fields: { margin: dimensions.margin_m, marginBottom: dimensions.margin_s, gap: dimensions.margin_m },
    item: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m, gap: dimensions.margin_s },
    day: { ...fonts.mediumRegular, color: colors.general_2 },
  });

/** The markings of a day, a week or a month, one by one or summed up by the back end. */
export function MarkingsSummaryScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const title = webview?.title ?? undefined;
  const { defaultDate } = useParameters<'MARKINGS_SUMMARY'>() ?? {};
  const today = useClock(DAY_FORMAT);
  const { summaryMarkings, loading, isServiceError, hasMorePages, changeCount, ...summary } = useSlice(
    'markings',
    'summaryMarkings',
    'loading',
    'isServiceError',
    'hasMorePages',
    'changeCount',
    'summary',
    'loadingSummary',
    'isSummaryServiceError',
  );
  useMarkingTypes();

  const [type, setType] = useState<'markings' | 'summary'>('markings');
  const [period, setPeriod] = useState<PeriodKey>('day');
  const [day = defaultDate ?? today, setDay] = useState<string>();
  const [chosenMonth, setMonth] = useState<Period>();
  const [chosenWeek, setWeek] = useState<Period>();

  const months = useMemo(() => monthsUntil(today), [today]);
  const isDefault = ({ startDate, endDate }: Period) =>
    !!defaultDate && startDate <= defaultDate && defaultDate <= endDate;
  const month = chosenMonth ?? months.find(isDefault) ?? months[0];
  const weeks = useMemo(() => month && weeksOf(month), [month]);
  const week = chosenWeek ?? (month && defaultWeek(month, today));
  const ranges = { day: { startDate: day, endDate: day }, week, month };
  const { startDate, endDate } = ranges[period] ?? ranges.day;

  const pages = usePagedRequest<{ type: typeof type; changeCount: number } & Period, MarkingDay | MarkingsSummary>(
    { type, startDate, endDate, changeCount },
    (question, page) =>
      dispatch(
        question.type === 'markings'
          ? MarkingsActions.markingsRequest(false, question.startDate, question.endDate, page)
          : MarkingsActions.markingsSummaryRequest(question.startDate, question.endDate),
      ),
    type === 'markings'
      ? { newPage: summaryMarkings, loading, isServiceError, hasMorePages }
      : {
          newPage: summary.summary,
          loading: summary.loadingSummary,
          isServiceError: summary.isSummaryServiceError,
          hasMorePages: false,
        },
  );
  useNextTry(pages.message === 'failed', pages.reload);

  const choosePeriod = ([key]: PeriodKey[]) => {
    if (!key) return;
    setPeriod(key);
    setMonth(undefined);
    setWeek(undefined);
  };
  const selector = {
    itemKey: (option: Period) => option.startDate,
    defaultValue: t('markings_date_selector_placeholder'),
    screenName: title,
    isDeselectable: false,
  };
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <Header title={title} />
          <View style={styles.periods}>
            <BasicTags
              tags={getMarkingsPeriodsMapping()}
              activeTags={[period]}
              onPressTag={choosePeriod}
              allowMultipleSelection={false}
              allowDeselectAll={false}
              accesibilityLabel={t('period')}
            />
          </View>
          {!!defaultDate && (
            <View style={styles.fields}>
              {period === 'day' ? (
                <CalendarPicker
                  value={day}
                  onChange={(date) => date && setDay(date.format(DAY_FORMAT))}
                  placeholder={t('markings_date_selector_placeholder')}
                />
              ) : (
                <FullScreenTextSelector
                  {...selector}
                  options={months}
                  value={month}
                  itemName={monthName}
                  onChange={(option) => {
                    setMonth(option ?? undefined);
                    setWeek(undefined);
                  }}
                />
              )}
              {period === 'week' && (
                <FullScreenTextSelector
                  {...selector}
                  options={weeks}
                  value={week}
                  itemName={weekName}
                  onChange={(option) => setWeek(option ?? undefined)}
                />
              )}
            </View>
          )}
          <TabBar tabs={getMarkingSummaryTypesMapping()} onSelectTab={({ tid }) => setType(tid)} />
        </>
      }
      renderItem={(item) => (
        <View style={styles.item}>
          {'summary' in item ? (
            <MarkingSummaryCard data={item} />
          ) : (
            <>
              {period !== 'day' && (
                <Text style={styles.day} accessibilityRole="header">
                  {`${t('markings_label')} ${parseMonthWeekDate(item.date, DAY_FORMAT).toLowerCase()}`}
                </Text>
              )}
              {item.markings.map((data, index) => (
                <MarkingCard
                  key={index}
                  data={data}
                  editMarking={() => navigation.navigate(ScreenCodes.rrhh.markings.edit, { data, webview })}
                />
              ))}
            </>
          )}
        </View>
      )}
      emptyMessage={<ErrorMessage title={t('markings_empty')} />}
    />
  );
}
