/*
 * Shows a filtered list under two tabs, one for what can be asked for and one for what has been.
 * The chosen tab is local state that flows both into the list's question and into the action that
 * asks for a page.
 */
import { useState } from 'react';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { TabBar } from '../../../ui/chips/TabBar';
import { FilteredList, type FilteredListProps } from '../lists/FilteredList';
import type { RequestsState } from './requestsState';
import { type Enrolled, REQUEST_TABS } from './requestTabs';

interface RequestsListProps<Item> extends Omit<FilteredListProps<Item>, 'question' | 'request' | 'tabs'> {
  /**
   * The slice's state has to carry `changeCount`, which becomes part of the question.
   */
  list: FilteredListProps<Item>['list'] & RequestsState<object>;
  request: (enrolled: Enrolled, page: number) => Action;
}

/** The screen of what a person can ask for, and of what they have asked for. */
export function RequestsList<Item>({ request, ...list }: RequestsListProps<Item>) {
  // 'N' is also the first entry of REQUEST_TABS; keep the two in step, as the tab bar isn't told
  // which tab is selected.
  const [enrolled, setEnrolled] = useState<Enrolled>('N');
  const { changeCount } = list.list;
  return (
    <FilteredList
      {...list}
      question={{ enrolled, changeCount }}
      request={(page) => request(enrolled, page)}
      tabs={
        <TabBar
          tabs={REQUEST_TABS}
          getTabName={({ name }) => t(name)}
          onSelectTab={(tab) => setEnrolled(tab.enrolled)}
        />
      }
    />
  );
}
