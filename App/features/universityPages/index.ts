/*
 * Registers the university's pages with the app: their slices, the workflow that answers each
 * request action, and the screens behind the routes. A screen sends a request, its binding runs
 * the workflow with the API given here, and the result lands in the slice that the screen reads.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { AcademicOfferApi, AccesibilityApi, CalendarApi, LegalNoticeApi, UniversityApi } from './UniversityPagesApi';
import {
  AcademicOfferTypes,
  AccesibilityTypes,
  academicOfferSlice,
  accesibilitySlice,
  CalendarTypes,
  calendarSlice,
  LegalNoticeTypes,
  legalNoticeSlice,
  UniversityTypes,
  universitySlice,
} from './universityPagesSlices';
import {
  getAcademicOffer,
  getAccesibility,
  getCalendar,
  getLegalNotice,
  getUniversity,
  getUniversityCard,
} from './universityPagesWorkflows';

const { core, services } = ScreenCodes;
/**
 * Shared by the six routes, since their screens live in one module; the dynamic import keeps that
 * module from loading along with this one.
 */
const load = () => import('./screens/pages');

/**
 * The names given to `lazyScreen` have to match the exports of `screens/pages`. My university and
 * the university card have a binding each, but share a slice and an API.
 */
export const universityPages: Feature = {
  slices: [universitySlice, calendarSlice, academicOfferSlice, legalNoticeSlice, accesibilitySlice],
  bindings: [
    latest(UniversityTypes.UNIVERSITY_REQUEST, getUniversity, UniversityApi),
    latest(UniversityTypes.UNIVERSITY_CARD_REQUEST, getUniversityCard, UniversityApi),
    latest(CalendarTypes.CALENDAR_REQUEST, getCalendar, CalendarApi),
    latest(AcademicOfferTypes.ACADEMIC_OFFER_REQUEST, getAcademicOffer, AcademicOfferApi),
    latest(LegalNoticeTypes.LEGAL_NOTICE_REQUEST, getLegalNotice, LegalNoticeApi),
    latest(AccesibilityTypes.ACCESIBILITY_REQUEST, getAccesibility, AccesibilityApi),
  ],
  routes: {
    [services.university]: lazyScreen(load, 'UniversityScreen'),
    [services.universityCard]: lazyScreen(load, 'UniversityCardScreen'),
    [services.calendar]: lazyScreen(load, 'CalendarScreen'),
    [services.academicOffer]: lazyScreen(load, 'AcademicOfferScreen'),
    [core.legalNotice]: lazyScreen(load, 'LegalNoticeScreen'),
    [core.accesibility]: lazyScreen(load, 'AccesibilityScreen'),
  },
};
