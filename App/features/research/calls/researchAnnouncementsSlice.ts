/*
 * Builds the state of the research calls from three shared parts: a paged list, the filters with
 * the search, and the record of one call. Each part brings its own initial state, action creators
 * and handlers, which are merged into one slice.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { type DetailState, storedDetail } from '../../shared/details/storedDetail';
import { type FilteredState, storedFilters } from '../../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../../shared/lists/publishedListState';
import type { ResearchCall, ResearchCallFilters } from './ResearchAnnouncementsApi';

/**
 * The empty first call fixes the item type, while TypeScript infers the rest from the second. A
 * request without a page asks for page 0.
 */
const list = publishedList<ResearchCall>()('announcements', 'researchAnnouncements', (page = 0) => ({ page }));
const narrowing = storedFilters<ResearchCallFilters>()('ResearchAnnouncements');
const record = storedDetail<ResearchCall>()('researchAnnouncements');

type ResearchAnnouncementsState = PublishedListState<'announcements', ResearchCall> &
  FilteredState<ResearchCallFilters> &
  DetailState<ResearchCall>;

declare module '../../../core/store/StoreState' {
  interface StoreState {
    researchAnnouncements: ResearchAnnouncementsState;
  }
}

/**
 * In each spread a later part replaces an earlier one's key of the same name, so the order matters
 * wherever names meet.
 */
export const researchAnnouncementsSlice = defineSlice(
  'researchAnnouncements',
  { ...list.INITIAL_STATE, ...narrowing.INITIAL_STATE, ...record.INITIAL_STATE },
  { ...list.creators, ...narrowing.creators, ...record.creators },
  { ...list.handlers, ...narrowing.handlers, ...record.handlers },
);

export const { Types: ResearchAnnouncementsTypes, Actions: ResearchAnnouncementsActions } = researchAnnouncementsSlice;
export default ResearchAnnouncementsActions;
