/*
 * Builds the six page screens out of one component, `PublishedPage`. A screen supplies a selector
 * that brings its slice into the common shape of `page`, `loading` and `isServiceError`, the
 * request to send, and whatever it draws besides the page itself. The titles are translated inside
 * the components, so they are looked up on rendering and not when the module loads.
 */
import { t } from '../../../core/i18n/Translator';
import { Header } from '../../../ui/headers/Header';
import { TransparentHeader } from '../../../ui/headers/TransparentHeader';
import { PublishedPage } from '../../shared/pages/PublishedPage';
import { PageLinks } from '../components/PageLinks';
import { UniversityTop } from '../components/UniversityTop';
import {
  AcademicOfferActions,
  AccesibilityActions,
  CalendarActions,
  LegalNoticeActions,
  UniversityActions,
} from '../universityPagesSlices';

export const UniversityScreen = () => (
  <PublishedPage
    header={<TransparentHeader />}
    select={({ university: { university: page, loading, isServiceError } }) => ({ page, loading, isServiceError })}
    request={UniversityActions.universityRequest}
    renderTop={(page) => <UniversityTop page={page} />}
    isHiddenOffline
  />
);

/**
 * The card lives in the same slice as my university, under fields of its own: `loadingCard` and
 * `isCardServiceError` are renamed here to what `PublishedPage` expects.
 */
export const UniversityCardScreen = () => (
  <PublishedPage
    select={({ university: { card: page, loadingCard: loading, isCardServiceError: isServiceError } }) => ({
      page,
      loading,
      isServiceError,
    })}
    request={UniversityActions.universityCardRequest}
  />
);

/**
 * `progress` is what remains of the slice without its page, that is `loading` and
 * `isServiceError`. Nothing is drawn on top; the link and the files follow at the end.
 */
export const CalendarScreen = () => (
  <PublishedPage
    select={({ calendar: { calendar: page, ...progress } }) => ({ ...progress, page })}
    request={CalendarActions.calendarRequest}
    renderTop={() => null}
    renderEnd={(page) => <PageLinks page={page} linkLabel={t('calendar_link')} />}
    isHiddenOffline
  />
);

export const AcademicOfferScreen = () => (
  <PublishedPage
    select={({ academicOffer: { academicOffer: page, ...progress } }) => ({ ...progress, page })}
    request={AcademicOfferActions.academicOfferRequest}
    renderTop={() => null}
    renderEnd={(page) => <PageLinks page={page} linkLabel={t('academic_offer_link')} />}
    isHiddenOffline
  />
);

export const LegalNoticeScreen = () => (
  <PublishedPage
    header={<Header title={t('legal_notice_tag')} />}
    select={({ legalNotice: { legalNotice: page, ...progress } }) => ({ ...progress, page })}
    request={LegalNoticeActions.legalNoticeRequest}
  />
);

/**
 * The slice keeps this page as `accesibilityData`, and it holds nothing but a body.
 */
export const AccesibilityScreen = () => (
  <PublishedPage
    header={<Header title={t('accesibility_tag')} />}
    select={({ accesibility: { accesibilityData: page, ...progress } }) => ({ ...progress, page })}
    request={AccesibilityActions.accesibilityRequest}
  />
);
