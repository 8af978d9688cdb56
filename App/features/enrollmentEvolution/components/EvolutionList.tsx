/*
 * Shows one of the enrolment lists with its order button and its total. The tab picks the slice's
 * field and actions, and the screen's question is joined with the chosen order to make what is
 * asked for. That goes to useWholeList together with the slice's answer, and the rows come back
 * from it. Nothing is asked for until the opening has reset the order, and the hook is told
 * whether the answer belongs to the present question.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { currencyFormat } from '../../../core/i18n/currencyFormat';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { useFocus } from '../../../ui/hooks/useFocus';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { useMenuEntry } from '../../shared/menuEntry';
import type { EnrollmentRecord, EnrollmentTotal, Figure } from '../EnrollmentEvolutionApi';
import type { EnrollmentEvolutionTab } from '../EnrollmentEvolutionTabKeys';
import type { EnrollmentEvolutionTag } from '../EnrollmentEvolutionTags';
import type { EnrollmentQuestion } from '../enrollmentEvolutionSlice';
import { EVOLUTION_LISTS } from '../evolutionLists';
import { isSet } from '../figures';
import { EnrollmentEvolutionItem } from './EnrollmentEvolutionItem';

interface EvolutionListProps {
  tab: EnrollmentEvolutionTab;
  /** Undefined until it is known, and null when there is nothing to ask for. */
  question: EnrollmentQuestion | null | undefined;
  /** What the question depends on could not be had. */
  isServiceError?: boolean;
  /** The screen waits for something besides its list. */
  isBusy?: boolean;
  /** The figure that the rows show. */
  tag?: EnrollmentEvolutionTag;
  header: ReactNode;
  emptyMessage?: ReactNode;
  onPress?: (record: EnrollmentRecord) => void;
}

/**
 * How a figure is read from a row and from the total, and how the total is written. The rows
 * format their own amounts.
 */
interface FigureFields {
  amount: (record: EnrollmentRecord) => Figure | undefined;
  total: (total: EnrollmentTotal) => Figure | undefined;
  format: (total: Figure | undefined) => string;
}

const FIGURES: Record<EnrollmentEvolutionTag, FigureFields> = {
  enrollmentNumber: {
    amount: ({ numero_matriculas }) => numero_matriculas,
    total: ({ total_numero_matriculas }) => total_numero_matriculas,
    format: writeNumber,
  },
  totalAmount: {
    amount: ({ importe_total }) => importe_total,
    total: ({ total_importe }) => total_importe,
    format: (total) => currencyFormat(total),
  },
  maxAmount: {
    amount: ({ importe_maximo }) => importe_maximo,
    // The back end's total has no highest amount, so this figure leaves it undefined.
    total: () => undefined,
    format: String,
  },
};

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    summary: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_m,
      margin: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
    sort: { flexShrink: 1 },
    sortName: { ...fonts.mediumSmall, flexShrink: 1, marginRight: dimensions.margin_s / 2 },
    total: { flexDirection: 'row', alignItems: 'baseline', gap: dimensions.margin_s / 2 },
    totalName: { ...fonts.mediumRegular, color: colors.general_2 },
    totalFigure: { ...fonts.medium, color: colors.general_1 },
  });

/** Centres, plans or subjects in the order that the person chooses, with their total. */
export function EvolutionList({
  tab,
  question,
  isServiceError = false,
  isBusy,
  tag = 'enrollmentNumber',
  header,
  emptyMessage = <ErrorMessage title={t('enrollment_evolution_empty')} />,
  onPress,
}: EvolutionListProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  // `name` and `code` are the keys of the fields to read from a record, not texts to show.
  const { list, name, code, request, setSort } = EVOLUTION_LISTS[tab];
  // Each list has its own field in the slice, so changing tab does not mix rows or orders.
  // `answer` keeps the rest: the rows, the total, the question they answer and the flags.
  const { sort, sortOptions, ...answer } = useSlice('enrollmentEvolution', list)[list];

  // The order that was chosen at the last visit is given up before the first request.
  const [isReady, setIsReady] = useState(false);
  // Only the opening resets the order. Coming back from the sort screen gives focus too, and a
  // reset then would wipe the order just chosen there.
  useFocus((isOpening) => {
    if (!isOpening) return;
    dispatch(setSort(null));
    // Follows the reset, so that the first question already has no order. Asking earlier could
    // fetch the list in the old order and then once more without it.
    setIsReady(true);
  });
  // Has the same four keys as the question that the slice stores, even where a value is undefined,
  // because isEqual counts keys as well as values. A null or undefined question passes through
  // `&&` unchanged and keeps its own meaning.
  const asked = question && { period: question.period, query: question.query, plan: question.plan, sort };
  // Until the order is reset the hook gets undefined, the same as for a question not yet known.
  // `isOwn` tells it whether the slice's answer is for this question or left over from another.
  // With no question there is no request of the list that could fail, so the error of what the
  // question depends on counts instead.
  const rows = useWholeList(isReady ? asked && { tab, ...asked } : undefined, (value) => dispatch(request(value)), {
    newPage: answer.rows,
    isOwn: isEqual(answer.question, asked),
    loading: answer.loading,
    isServiceError: question ? answer.isServiceError : isServiceError,
  });

  const figure = FIGURES[tag];
  // Waits for the rows to be answered, so that the total of an earlier question does not stand
  // above a new list.
  const total = rows.isAnswered && answer.total ? figure.total(answer.total) : undefined;
  // The tab tells the sort screen whose order is to be chosen.
  const openSort = () =>
    navigation.navigate(ScreenCodes.academic.enrollmentEvolution.sort, { selectedTab: tab, webview });
  // `isLoading` comes after the spread so that `isBusy` can add to it. The order button does
  // nothing until there is at least one option. Rows measure their bars against the same total as
  // the header shows; while it is missing, partOf gives 1 and the bar is full.
  return (
    <PublishedList
      {...rows}
      isLoading={rows.isLoading || !!isBusy}
      header={
        <>
          {header}
          <View style={styles.summary}>
            <Button
              label={sort?.name ?? t('order')}
              iconLeft={images.chevronDown}
              small
              onPress={sortOptions?.length ? openSort : undefined}
              style={styles.sort}
              labelStyle={styles.sortName}
            />
            {isSet(total) && (
              <View style={styles.total} accessible>
                <Text style={styles.totalName}>{`${t('budget_execution_total')}:`}</Text>
                <Text style={styles.totalFigure}>{figure.format(total)}</Text>
              </View>
            )}
          </View>
        </>
      }
      renderItem={(record, index) => (
        <EnrollmentEvolutionItem
          name={record[name]}
          code={record[code]}
          amount={figure.amount(record)}
          total={total}
          index={index}
          showPercentBar={tag === 'enrollmentNumber'}
          onPress={onPress && (() => onPress(record))}
        />
      )}
      emptyMessage={emptyMessage}
    />
  );
}
