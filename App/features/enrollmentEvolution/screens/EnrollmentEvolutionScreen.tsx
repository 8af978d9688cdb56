/*
 * Shows enrollment by centre or by study plan for a chosen period. On focus it requests the
 * periods and sort options that the store lacks; the chosen period and the search text then form
 * the question that EvolutionList gets along with the tab. The tag picks the figure to look at and
 * is no part of the question. Pressing a plan opens the detail screen with that plan and period.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { TabBar } from '../../../ui/chips/TabBar';
import { Tags } from '../../../ui/chips/Tags';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useMenuEntry } from '../../shared/menuEntry';
import { useChoice } from '../../shared/useChoice';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { EvolutionList } from '../components/EvolutionList';
import type { EnrollmentPeriod } from '../EnrollmentEvolutionApi';
import {
  type EnrollmentEvolutionTab,
  EnrollmentEvolutionTabKeys,
  getEnrollmentEvolutionMapping,
} from '../EnrollmentEvolutionTabKeys';
import { EnrollmentEvolutionTags, getEnrollmentEvolutionTagMapping } from '../EnrollmentEvolutionTags';
import EnrollmentEvolutionActions from '../enrollmentEvolutionSlice';

const { centers, plans } = EnrollmentEvolutionTabKeys;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    period: {
      ...fonts.mediumRegular,
      color: colors.general_2,
      marginHorizontal: dimensions.margin_m,
      marginTop: dimensions.margin_m,
    },
    tags: { marginTop: dimensions.margin_m },
    search: { marginTop: dimensions.margin_m },
  });

/**
 * Declared outside the component, so useChoice gets the same function at every render.
 */
const tidOf = ({ tid }: EnrollmentPeriod) => tid;

/** How enrolment develops at the centres and in the study plans. */
export function EnrollmentEvolutionScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const evolution = useSlice('enrollmentEvolution', 'periods', 'isServiceError', 'loadingSort');
  const { periods } = evolution;
  // What is chosen is the tid, not the object: the drop-down hands over a tid, and tidOf reads it
  // from each period.
  const [period, choosePeriod] = useChoice(periods, tidOf);
  const [tab, setTab] = useState<EnrollmentEvolutionTab>(centers);
  const [tag, setTag] = useState<keyof typeof EnrollmentEvolutionTags>(EnrollmentEvolutionTags.enrollmentNumber);
  const [search, setSearch] = useState<string>();

  // One list without options is enough to make this false: with centres and plans filled and
  // subjects empty, the options are requested again, for the three lists at once.
  const hasSortOptions = useAppSelector(({ enrollmentEvolution }) =>
    [enrollmentEvolution.centers, enrollmentEvolution.plans, enrollmentEvolution.subjects].every(
      ({ sortOptions }) => !!sortOptions?.length,
    ),
  );
  // Both checks keep a return to the screen from loading again what the store has. An empty array
  // of periods is truthy and counts as loaded, so it is not asked for a second time.
  useOnlineFocus(() => {
    if (!periods) dispatch(EnrollmentEvolutionActions.enrollmentPeriodsRequest());
    if (!hasSortOptions) dispatch(EnrollmentEvolutionActions.enrollmentSortRequest());
  });

  // The search bar is rendered in the plans tab alone, so a text that outlived the change of tab
  // would stay in the question with no field showing it. The order is cleared as well, before the
  // new tab is set, so that the next list does not start with one chosen earlier.
  const selectTab = (key: EnrollmentEvolutionTab) => {
    setSearch(undefined);
    dispatch(EnrollmentEvolutionActions.clearSort());
    setTab(key);
  };
  // Compared with undefined and not tested for truth, so a tid of 0 still makes a question.
  const question = period?.tid === undefined ? null : { period: period.tid, query: search };
  // The question has three states: undefined until the periods are there, null when they are there
  // but none is chosen, and otherwise an object. The header follows their number: two or more give
  // a drop-down, exactly one gives a plain line of text, and none gives neither. With an empty
  // array the empty message is null as well. Rows can be pressed in the plans tab alone, since the
  // detail screen needs a plan.
  return (
    <EvolutionList
      tab={tab}
      question={periods ? question : undefined}
      isServiceError={evolution.isServiceError}
      isBusy={evolution.loadingSort}
      tag={tag}
      header={
        <>
          <EntryHeader
            entry={webview}
            dropDownItems={periods && periods.length > 1 ? periods : undefined}
            dropDownItem={period}
            getItemTitle={({ name }) => name ?? undefined}
            onSelectDropDown={({ tid }) => choosePeriod(tid)}
          />
          {periods?.length === 1 && <Text style={styles.period}>{period?.name}</Text>}
          <TabBar tabs={getEnrollmentEvolutionMapping()} onSelectTab={({ key }) => selectTab(key)} />
          <Tags
            tags={getEnrollmentEvolutionTagMapping()}
            defaultActiveTags={[tag]}
            onPress={([chosen = tag]) => setTag(chosen)}
            allowMultipleSelection={false}
            allowDeselectAll={false}
            accessibilityLabel={t('category')}
            style={styles.tags}
          />
          {tab === plans && (
            <ShadowSearchBar
              placeHolder={t('filter_screen_search_placeholder')}
              searchText={search}
              onEndEditing={setSearch}
              style={styles.search}
            />
          )}
        </>
      }
      emptyMessage={periods?.length === 0 ? null : undefined}
      onPress={
        tab === plans
          ? (plan) => navigation.navigate(ScreenCodes.academic.enrollmentEvolution.detail, { plan, period, webview })
          : undefined
      }
    />
  );
}
