/*
 * Defines the state of the university's pages out of the shared page helpers, which supply initial
 * state, action creators and handlers. Four slices hold a single page; the university slice joins
 * two, my university and the card. The workflows send the success and failure actions made here,
 * and the screens send the requests.
 */
import { defineSlice } from '../../core/store/defineSlice';
import { onlyPage, type PublishedPageState, publishedPage } from '../shared/pages/publishedPageState';
import type { MyUniversityPage, PageWithFiles } from './UniversityPagesApi';

declare module '../../core/store/StoreState' {
  interface StoreState {
    /**
     * The suffix 'Card' gives the second page its own `loadingCard` and `isCardServiceError`, so
     * the two can load and fail apart.
     */
    university: PublishedPageState<'university', '', MyUniversityPage> & PublishedPageState<'card', 'Card'>;
    calendar: PublishedPageState<'calendar', '', PageWithFiles>;
    academicOffer: PublishedPageState<'academicOffer', '', PageWithFiles>;
    legalNotice: PublishedPageState<'legalNotice'>;
    accesibility: PublishedPageState<'accesibilityData'>;
  }
}

/**
 * The empty second call is there for TypeScript: the page type is given by hand in the first, and
 * the names are inferred in the second, which a single call couldn't mix.
 */
const myUniversity = publishedPage<MyUniversityPage>()('university', 'university');
const card = publishedPage()('card', 'universityCard', 'Card');
/**
 * The spreads would overwrite each other if the two pages shared a field or an action name;
 * 'universityCard' and the suffix 'Card' keep them apart. The closing list names the two page
 * fields, not the loading and error flags.
 */
export const universitySlice = defineSlice(
  'university',
  { ...myUniversity.INITIAL_STATE, ...card.INITIAL_STATE },
  { ...myUniversity.creators, ...card.creators },
  { ...myUniversity.handlers, ...card.handlers },
  ['university', 'card'],
);
export const { Types: UniversityTypes, Actions: UniversityActions } = universitySlice;

/**
 * `onlyPage` returns the remaining arguments of `defineSlice` as a tuple, hence the spread.
 */
export const calendarSlice = defineSlice('calendar', ...onlyPage<PageWithFiles>()('calendar', 'calendar'));
export const { Types: CalendarTypes, Actions: CalendarActions } = calendarSlice;

export const academicOfferSlice = defineSlice(
  'academicOffer',
  ...onlyPage<PageWithFiles>()('academicOffer', 'academicOffer'),
);
export const { Types: AcademicOfferTypes, Actions: AcademicOfferActions } = academicOfferSlice;

export const legalNoticeSlice = defineSlice('legalNotice', ...onlyPage()('legalNotice', 'legalNotice'));
export const { Types: LegalNoticeTypes, Actions: LegalNoticeActions } = legalNoticeSlice;

/**
 * The state field and the actions have different names here: `accesibilityData` is filled by
 * `accesibilitySuccess`.
 */
export const accesibilitySlice = defineSlice('accesibility', ...onlyPage()('accesibilityData', 'accesibility'));
export const { Types: AccesibilityTypes, Actions: AccesibilityActions } = accesibilitySlice;
