/*
 * Shows the subjects of one study plan at a time, with a drop-down in the header to change the
 * plan. One request brings all plans; choosing another only picks a different part of what has
 * already come. The list therefore gets the chosen plan's subjects as its page, while its loading
 * and error state still belong to the request.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';
import { useChoice } from '../../shared/useChoice';
import { QuillonCard } from '../components/QuillonCard';
import QuillonActions, { type QuillonPlan } from '../quillonSlice';

/**
 * Identifies a plan for the choice. Null and undefined both give an empty text, so the plan
 * without a code can be chosen as well.
 */
const codeOf = ({ tid }: QuillonPlan) => String(tid ?? '');

/**
 * The first card adds its own top margin of margin_s / 2, which is taken off here so that the full
 * gap is margin_m. With 16 and 8 that would be 12 + 4 = 16.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ header: { marginBottom: dimensions.margin_m - dimensions.margin_s / 2 } });

/** The student's courses on the virtual campus, by study plan and subject. */
export function QuillonScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { plans, ...list } = useSlice('quillon', 'plans', 'loading', 'isServiceError');
  // The plans are taken out under another name, so that the spread into the list carries only the
  // paging state. There are no more pages, because a single answer holds the whole year.
  const { newPage: received, ...pages } = usePagedRequest('', () => dispatch(QuillonActions.quillonRequest()), {
    newPage: plans,
    ...list,
    hasMorePages: false,
  });
  // The choice is kept by code and looked up in the received plans. Before they come there is no
  // plan, and the list gets an empty page.
  const [plan, choosePlan] = useChoice(received, codeOf);
  return (
    <PublishedList
      {...pages}
      newPage={plan?.subjects ?? []}
      header={
        <View style={styles.header}>
          <EntryHeader
            entry={useMenuEntry()}
            dropDownItems={received}
            dropDownItem={plan}
            getItemTitle={({ name }) => name || t('quillon_empty_plan')}
            onSelectDropDown={(chosen) => choosePlan(codeOf(chosen))}
          />
        </View>
      }
      renderItem={(subject) => <QuillonCard data={subject} />}
      emptyMessage={<ErrorMessage />}
    />
  );
}
