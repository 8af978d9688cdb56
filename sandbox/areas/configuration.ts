/*
 * Builds the default app configuration and answers the requests that an app makes before anybody
 * uses it: a token for the app itself, the configuration, and the campuses with their legal terms.
 * The token comes first: the app sends its Basic keys, gets an access token, and the two routes
 * marked 'app' follow. The handlers read the configuration through config(), which the
 * surroundings hand in, and not by calling createConfiguration themselves. A request that carries
 * a person's host token gets the same configuration under that person's name.
 */
import type { AppConfig } from '../../App/core/config/appConfig';
import type { CampusLegal } from '../../App/signin/campusLegal/CampusLegalApi';
import { type Area, refuse } from '../area';
import { page, picture, text } from '../content';
import { type VISITORS, VISITORS_PASSWORD } from '../people';
import { SHARED_POOLS, settings } from '../settings';
import { termsNow } from './legal';

/**
 * The names are split on any run of spaces or line breaks, so lines can be wrapped freely. The
 * text begins with a line break, and without the trim before the split the enabled list would
 * start with an empty name.
 */
const FEATURES = `
  WIDGETS FAVORITES FAV_CONFIG NOTIFICATIONS NOTI_CONFIG SOCIAL CAMPUS UNIVERSITY CALENDAR ACADEMIC_OFFER UNIVERSITY_CARD
  VIRTUAL_CARD VIRTUAL_CARD_CMS UTILITIES MAP CONTACTS RESTAURANTS ACCOMMODATIONS TRANSPORTS EMERGENCIES TECHNOLOGY PARKING LIBRARIES
  SPORTS STUDY_ROOM BIRTHDAY COMMUNICATION_MAILBOX SPACES_USE CDU_CARD NEWS NEWS_RSS EVENTS TWITTER WELL_FILES VOLUNTARY
  SUSTAINABILITY BULLYING WELL_CONTACTS ACCOUNT_DK STUDENT_SUBJECTS TEACHER_SUBJECTS MARKS ENROLLMENT STUDENTS SCHEDULE
  SCHEDULES EXAM_MARKS_REQUEST MOBILITY JOB CATALOG OCCUPANCY ACCESS_MARKS DEGREES EVALUATION CERTIFICATES RECEIPTS ASSIST_CONTROL TEACHERS
  POLLS ENROLLMENT_EVOLUTION TUTORS TUTORED_STUDENTS QUILLON DATE_EXAMS BOOKING DOCUMENTS_DELIVERED_AC
  DOCUMENTS_DELIVERED_RRHH ATTENDANCE BUDGET_EXECUTION AVAILABLE_BALANCE PURCHASES COMMISSIONS BUDGET_MODIFICATIONS
  RES_ANNOUNCEMENTS MILESTONES RES_PROJECTS CONTRACTS SITUATION_FUNDS RES_CV MEMORY SCHEDULE_REGISTER RRHH_CV
  SERVICE_SHEETS WITHHOLDINGS ABSENCES REMUNERATIONS TRAINING MARKINGS WEBVIEW`;

/**
 * Maps each name to itself: profiles('alumni', 'guests') gives { alumni: 'alumni', guests:
 * 'guests' }. The parameter type accepts only keys of VISITORS, so a misspelt profile doesn't
 * compile.
 */
const profiles = (...names: (keyof typeof VISITORS)[]) => Object.fromEntries(names.map((name) => [name, name]));

/** The app configuration of the university. A test lays its own over it with PUT "/_sandbox/config". */
export function createConfiguration(): AppConfig {
  const { SAML_PROVIDER } = settings('http://localhost');
  const configuration = {
    absences: { useAbsencesDurationInput: false },
    alumni: { useAlumniRolFilters: false },
    attendance: { urlAuth: page('Attendance sign-in'), urlBackend: page('Attendance') },
    authentication: { main: SHARED_POOLS, saml: { idp: SAML_PROVIDER } },
    cdu: { cduInfo: '', cduBackend: page('University card') },
    colors: {
      primary: '00557d',
      secondary: 'c2410c',
      tertiary: '00557d',
      primaryDark: '1f3a4a',
      secondaryDark: 'ea6a36',
      tertiaryDark: '4fb3e0',
      secondaryLight: false,
    },
    credentials: { access_key: 'montealba', secret_key: 'sandbox-secret-key', username: 'app' },
    currency: { currencyLang: 'es-ES', currency: 'eur' },
    dk: { editParams: 'on', teacherPeriods: ' PRUEBAS ', degreeValidationUrl: page('Degree').replace(/Degree$/, '') },
    documentManager: { allowDocumentManagement: 'on' },
    download: { receipts: 'on', certificates: 'on' },
    downloadTypes: { receipts: 'low', certificates: 'high', economic_situation: 'high' },
    economic: { useReport: 'on', useReportProject: 'on' },
    enabled: FEATURES.trim().split(/\s+/),
    enrollment: { showEnrollmentButton: 'on' },
    homePage: {
      homepage: 'home',
      whatsappUrlActive: 'on',
      whatsappUrl: page(text('Chat con Montealba', 'Chat with Montealba', 'Xat amb Montealba')),
      whatsappMessage: text('Hola, tengo una pregunta', 'Hello, I have a question', 'Hola, tinc una pregunta'),
      webViewUrlActive: 'on',
      webViewUrl: page(text('Asistente virtual', 'Virtual assistant', 'Assistent virtual')),
    },
    identifiers: {
      university: text('Universidad de Montealba', 'University of Montealba', 'Universitat de Montealba'),
      universityShort: 'Montealba',
      versionRequired: '1.0.0',
      appleName: 'montealba-campus',
      appleId: '0000000000',
    },
    languages: { es: 'Español', en: 'English', ca: 'Català' },
    languagesOrder: { es: '1', ca: '2', en: '3' },
    login: {
      loginType: 'user_pass',
      loginSaaS: false,
      loginDk: true,
      loginPublicAccess: profiles('community', 'alumni', 'aspirants', 'over50', 'guests'),
      extraPublicAccess: profiles('community', 'alumni', 'aspirants', 'over50'),
    },
    order: { order: 'on' },
    publicAccessAuth: {
      aspirantUserName: 'aspirants',
      over50UserName: 'over50',
      studentUserName: 'alumni',
      communityUserName: 'community',
      guestUserName: 'guests',
      password: VISITORS_PASSWORD,
    },
    publicAccessConf: { phoneCountry: 'España', showCommunityHelp: true },
    rateAndShare: { shareAndRate: true, rateAndShareGuest: true },
    training: { trainingTabs: { available: 'on', requested: 'on', completed: 'on' }, useTrainingDownload: true },
    tutors: { showTutorPhone: true },
    twitter: { account: 'montealba_example' },
    virtualCard: { useAlternativeVirtualCard: false, useEndDateVirtualCard: true },
  };
  // Returning a variable instead of the literal avoids TypeScript's check for excess properties: a
  // key that AppConfig doesn't know compiles, while a missing required key or a value of the wrong
  // type still fails.
  return configuration;
}

export const CAMPUSES = [
  { nid: '1', title: 'Campus Cerro Alto', image: picture('place', 'Cerro Alto') },
  { nid: '2', title: 'Campus Ribera', image: picture('place', 'Ribera') },
  { nid: '3', title: 'Campus Puerto', image: picture('place', 'Puerto') },
];

export const configuration: Area = ({ get, post }, { config, people, tokens }) => {
  const { APP_CONFIG_KEY, APP_CONFIG_SECRET_KEY } = settings('http://localhost');
  // The whole header is computed once and compared as one text. With key "a" and secret "b" it
  // would be "Basic YTpi", so the caller has to join the two with a colon before encoding.
  const keys = `Basic ${btoa(`${APP_CONFIG_KEY}:${APP_CONFIG_SECRET_KEY}`)}`;

  // Open to 'anyone' because the caller has no token yet; the keys in the header stand in for one.
  // Wrong keys and another grant_type get the same 401.
  post(
    '/general/utilities/oauthtoken',
    async ({ authorization, query }) =>
      authorization === keys && query.grant_type === 'client_credentials'
        ? { access_token: await tokens.issue('app', {}), token_type: 'Bearer', expires_in: 3600 }
        : refuse(401, { error: 'invalid_client' }),
    'anyone',
  );

  get(
    '/panel/config',
    ({ query }) => {
      // Without a person's token the configuration goes out as it stands, with the app's own
      // username in the credentials.
      if (!query.token) return config();
      // A host app asks for the person that it has signed in itself.
      const person = people.findBy('hostToken', query.token);
      // An unknown host token is refused instead of falling back to the app's username, so a host
      // app notices that its person wasn't recognised.
      if (!person) return refuse(401, { message: 'Unknown user token' });
      // Both levels are copied, so the shared configuration keeps its username for the next
      // caller. Spreading credentials as well keeps access_key and secret_key, which a bare {
      // username } would drop.
      return { ...config(), credentials: { ...config().credentials, username: person.username } };
    },
    'app',
  );

  get('/cms1/legalcampus/oauth', (): CampusLegal => ({ campus: CAMPUSES, terms: [termsNow] }), 'app');
};
