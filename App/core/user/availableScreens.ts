/*
 * Decides which screens and home widgets a person may open, from their roles, the enabled features
 * and the university's configuration. FeatureCatalogue holds the rules as rows and flattens their
 * screen blocks with codesOf. getAvailableScreens filters those rows, puts the base screens in
 * front, takes out what a Huawei build lacks and adds the download screens at the end. The base
 * screens are worked out once, when the module loads; the catalogue is built again for each call,
 * because some rows depend on the configuration.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import type { AppConfig } from '../config/appConfig';
import { documentDeliveryTabs, ScreenCodes } from '../screenCodes';
import { maintenanceRoles, RoleCodes } from './roles';

/** One feature: what it opens for the roles that may use it; without roles it is open to everybody. */
export interface FeatureEntry {
  /** Names the feature in `AppConfig.enabled`. */
  key: string;
  /**
   * Flat list of codes. Two features may name the same screen, as both DOCUMENTS_DELIVERED rows do
   * with the document delivery; getAvailableScreens merges them.
   */
  screens: string[];
  /**
   * Names of home widgets; a feature without them adds none.
   */
  widgets?: string[];
  /**
   * One matching role is enough. Leave the field out to open the feature to everybody: an empty
   * list matches no role and closes it to all but maintenance.
   */
  roles?: string[];
}

/** A screen code, or a block or list of them. */
type Codes = string | readonly Codes[] | { readonly [name: string]: Codes };
/**
 * A row as it is written in the catalogue, where `screens` may still be a whole block of
 * ScreenCodes; the finished FeatureEntry has plain codes.
 */
type FeatureRow = Omit<FeatureEntry, 'screens'> & { screens: Codes };

/**
 * Walks down until it meets strings, and Object.values serves lists and blocks alike. { a: 'X', b:
 * ['Y', { c: 'Z' }] } becomes ['X', 'Y', 'Z']. The order is kept and repeated codes stay.
 */
const codesOf = (codes: Codes): string[] =>
  typeof codes === 'string' ? [codes] : Object.values(codes).flatMap(codesOf);

const { login, core, dk, publicAccess, services, academic, economic, research, rrhh, webview } = ScreenCodes;

/**
 * For features that a graduate keeps, such as MARKS. Rows that name the student role alone, such
 * as ENROLLMENT, stay closed to somebody who is just a graduate.
 */
const students = [RoleCodes.graduate, RoleCodes.student];
/**
 * CONTRACTS and SITUATION_FUNDS do not use this list, since they ask for the lead researcher.
 */
const researchers = [RoleCodes.researcher, RoleCodes.leadResearcher];
/**
 * Each of these roles opens its own staff feature, and any one of them opens the staff's document
 * delivery. A further employee role has to be added here to reach that delivery.
 */
const staff = [
  RoleCodes.employeeCV,
  RoleCodes.employeeServiceSheets,
  RoleCodes.employeeWithholdings,
  RoleCodes.employeeAbsences,
  RoleCodes.employeeRemunerations,
  RoleCodes.employeeTraining,
  RoleCodes.employeeAssistControl,
];

/**
 * A `key` may stand in several rows: ATTENDANCE has one for teachers and one for students, with
 * different screens. Somebody with both roles gets both, so the rows must not be gathered into a
 * map by key.
 */
export function FeatureCatalogue(appConfig?: AppConfig | null): FeatureEntry[] {
  // Spread into NEWS and EVENTS. The empty object leaves `roles` out, which opens them to
  // everybody; with the alumni filter on, they need the alumni role. NEWS_RSS is not affected.
  const readers = appConfig?.alumni?.useAlumniRolFilters ? { roles: [RoleCodes.alumni] } : {};
  // The order of the rows is the order in which screens and widgets are returned. Each `key` has
  // to match the text in `AppConfig.enabled` exactly, capitals included.
  const rows: FeatureRow[] = [
    { key: 'WIDGETS', screens: services.widgets },
    { key: 'FAVORITES', screens: services.favorites },
    { key: 'FAV_CONFIG', screens: services.favoritesConfig },
    { key: 'NOTIFICATIONS', screens: services.notifications },
    { key: 'NOTI_CONFIG', screens: services.notificationsConfig },
    { key: 'SOCIAL', screens: services.socialNetworks },
    { key: 'CAMPUS', screens: services.campus },
    { key: 'UNIVERSITY', screens: services.university },
    { key: 'CALENDAR', screens: services.calendar },
    { key: 'ACADEMIC_OFFER', screens: services.academicOffer },
    { key: 'UNIVERSITY_CARD', screens: services.universityCard },
    { key: 'VIRTUAL_CARD', screens: services.virtualCard, roles: [RoleCodes.institutional] },
    { key: 'VIRTUAL_CARD_CMS', screens: services.virtualCardCms, roles: [RoleCodes.institutional] },
    { key: 'UTILITIES', screens: services.utilities },
    { key: 'MAP', screens: services.map },
    { key: 'CONTACTS', screens: services.contacts },
    { key: 'RESTAURANTS', screens: services.restaurants },
    { key: 'ACCOMMODATIONS', screens: services.accommodations },
    { key: 'TRANSPORTS', screens: services.transports },
    { key: 'EMERGENCIES', screens: services.emergency },
    { key: 'TECHNOLOGY', screens: services.technologicalSupport },
    { key: 'PARKING', screens: services.parkings },
    { key: 'LIBRARIES', screens: services.libraries },
    { key: 'SPORTS', screens: services.sports },
    { key: 'STUDY_ROOM', screens: services.studyRoom },
    { key: 'BIRTHDAY', screens: services.birthday },
    { key: 'COMMUNICATION_MAILBOX', screens: services.communicationMailbox },
    { key: 'SPACES_USE', screens: services.spacesUse, widgets: ['spacesUse'] },
    { key: 'CDU_CARD', screens: services.cduCard, roles: [RoleCodes.institutional] },
    { key: 'NEWS', screens: services.news, widgets: ['news'], ...readers },
    { key: 'NEWS_RSS', screens: services.newsRSS, widgets: ['newsRSS'] },
    { key: 'EVENTS', screens: services.events, widgets: ['events'], ...readers },
    { key: 'TWITTER', screens: services.twitter, widgets: ['twitter'] },
    { key: 'WELL_FILES', screens: services.wellness.files },
    { key: 'VOLUNTARY', screens: services.wellness.voluntary },
    { key: 'SUSTAINABILITY', screens: services.wellness.sustainability },
    { key: 'BULLYING', screens: services.wellness.bullying },
    { key: 'WELL_CONTACTS', screens: services.wellness.contacts },
    { key: 'ACCOUNT_DK', screens: dk, roles: [RoleCodes.dk] },
    {
      key: 'STUDENT_SUBJECTS',
      screens: academic.studentSubjects,
      widgets: ['studentsSubjects'],
      roles: students,
    },
    { key: 'TEACHER_SUBJECTS', screens: academic.teacherSubjects, roles: [RoleCodes.teacher] },
    { key: 'MARKS', screens: academic.marks.main, widgets: ['marks'], roles: students },
    {
      key: 'ENROLLMENT',
      screens: academic.enrollment,
      widgets: ['enrollment'],
      roles: [RoleCodes.student],
    },
    { key: 'STUDENTS', screens: academic.students, roles: [RoleCodes.teacher] },
    {
      key: 'SCHEDULE',
      screens: academic.schedule,
      widgets: ['schedule'],
      roles: [RoleCodes.student, RoleCodes.teacher],
    },
    { key: 'SCHEDULES', screens: academic.schedules, roles: [RoleCodes.student, RoleCodes.teacher] },
    { key: 'MOBILITY', screens: academic.mobility, roles: [RoleCodes.student] },
    { key: 'JOB', screens: academic.jobOffers, roles: students },
    { key: 'CATALOG', screens: academic.catalog, widgets: ['catalog'] },
    {
      key: 'OCCUPANCY',
      screens: academic.groupOccupancy,
      widgets: ['groupOccupancy'],
      roles: [RoleCodes.academicPass],
    },
    { key: 'ACCESS_MARKS', screens: academic.accessMarks, roles: [RoleCodes.candidate] },
    { key: 'DEGREES', screens: academic.degrees, widgets: ['degrees'], roles: [RoleCodes.dk] },
    {
      key: 'EVALUATION',
      screens: academic.teachingEvaluation,
      widgets: ['teachingEvaluation'],
      roles: [RoleCodes.student],
    },
    { key: 'CERTIFICATES', screens: academic.certificates, roles: students },
    { key: 'RECEIPTS', screens: academic.receipts, roles: [RoleCodes.student] },
    { key: 'ASSIST_CONTROL', screens: academic.assistControl, roles: [RoleCodes.teacher] },
    { key: 'TEACHERS', screens: academic.teachers, roles: [RoleCodes.student] },
    { key: 'POLLS', screens: academic.polls, roles: [RoleCodes.student] },
    { key: 'ENROLLMENT_EVOLUTION', screens: academic.enrollmentEvolution, roles: [RoleCodes.academicPass] },
    { key: 'TUTORS', screens: academic.tutors, roles: [RoleCodes.student] },
    { key: 'TUTORED_STUDENTS', screens: academic.tutoredStudents, roles: [RoleCodes.teacher] },
    { key: 'QUILLON', screens: academic.quillon, roles: [RoleCodes.student] },
    {
      key: 'DATE_EXAMS',
      screens: academic.examDates,
      roles: [...students, RoleCodes.candidate, RoleCodes.teacher],
    },
    {
      key: 'BOOKING',
      screens: academic.bookings,
      roles: [RoleCodes.student, RoleCodes.teacher, RoleCodes.academicPass],
    },
    {
      key: 'DOCUMENTS_DELIVERED_AC',
      screens: [services.documentDelivery, documentDeliveryTabs.ac],
      roles: [RoleCodes.aspirants, RoleCodes.student],
    },
    {
      key: 'DOCUMENTS_DELIVERED_RRHH',
      screens: [services.documentDelivery, documentDeliveryTabs.rrhh],
      roles: staff,
    },
    { key: 'ATTENDANCE', screens: academic.assistanceTC, roles: [RoleCodes.teacher] },
    { key: 'ATTENDANCE', screens: academic.assistanceST, roles: [RoleCodes.student] },
    {
      key: 'BUDGET_EXECUTION',
      screens: economic.budgetExecution,
      widgets: ['budgetExecution'],
      roles: [RoleCodes.economicPass, RoleCodes.government],
    },
    {
      key: 'AVAILABLE_BALANCE',
      screens: economic.availableBalance,
      widgets: ['availableBalance'],
      roles: [RoleCodes.economicPass],
    },
    {
      key: 'PURCHASES',
      screens: economic.purchaseRequests,
      widgets: ['purchaseRequests'],
      roles: [RoleCodes.economic],
    },
    {
      key: 'COMMISSIONS',
      screens: economic.serviceCommisions,
      widgets: ['serviceCommissions'],
      roles: [RoleCodes.economic],
    },
    {
      key: 'BUDGET_MODIFICATIONS',
      screens: economic.budgetModifications,
      roles: [RoleCodes.economicPass, RoleCodes.government],
    },
    { key: 'RES_ANNOUNCEMENTS', screens: research.announcements },
    { key: 'MILESTONES', screens: research.milestones, widgets: ['milestones'], roles: researchers },
    { key: 'RES_PROJECTS', screens: research.projects, roles: researchers },
    { key: 'CONTRACTS', screens: research.contracts, roles: [RoleCodes.leadResearcher] },
    {
      key: 'SITUATION_FUNDS',
      screens: research.situationFunds,
      widgets: ['situationFunds'],
      roles: [RoleCodes.leadResearcher],
    },
    { key: 'RES_CV', screens: research.curriculum, roles: researchers },
    { key: 'MEMORY', screens: research.memory, roles: researchers },
    {
      key: 'SCHEDULE_REGISTER',
      screens: research.registerSchedule,
      widgets: ['scheduleRegister'],
      roles: researchers,
    },
    { key: 'RRHH_CV', screens: rrhh.curriculum, roles: [RoleCodes.employeeCV] },
    { key: 'SERVICE_SHEETS', screens: rrhh.serviceSheets, roles: [RoleCodes.employeeServiceSheets] },
    { key: 'WITHHOLDINGS', screens: rrhh.withholdingsCertificates, roles: [RoleCodes.employeeWithholdings] },
    {
      key: 'ABSENCES',
      screens: rrhh.absencesPermissions,
      widgets: ['absencesPermissions'],
      roles: [RoleCodes.employeeAbsences],
    },
    { key: 'REMUNERATIONS', screens: rrhh.remunerations, roles: [RoleCodes.employeeRemunerations] },
    { key: 'TRAINING', screens: rrhh.training, roles: [RoleCodes.employeeTraining] },
    {
      key: 'MARKINGS',
      screens: rrhh.markings,
      widgets: ['markingsAdd', 'markingsList'],
      roles: [RoleCodes.employeeAssistControl],
    },
    {
      key: 'WEBVIEW',
      screens: [webview.linkChild, webview.tabsChild, webview.parent, webview.accordionChild],
    },
  ];
  // Copies each row with its blocks replaced by plain codes, so callers can join the lists without
  // knowing how ScreenCodes is nested.
  return rows.map((row) => ({ ...row, screens: codesOf(row.screens) }));
}

/** The download screens that the keys of `AppConfig.download` make available to everybody. */
export const DownloadScreensMapping: Readonly<Record<string, string>> = {
  receipts: academic.receipts,
  service_sheets: rrhh.serviceSheets,
  certificates: academic.certificates,
  withholdings: rrhh.withholdingsCertificates,
  published_memoirs: research.memory,
  rrhh_cv: rrhh.curriculum,
  res_cv: research.curriculum,
};

/**
 * Open to everybody, even without roles or enabled features, so the way to the login does not
 * depend on the configuration. The web view screens also have a WEBVIEW row in the catalogue;
 * leaving that key out of `enabled` does not take them away.
 */
const baseScreens = codesOf([
  login,
  core,
  webview.tabsChild,
  webview.accordionChild,
  webview.linkChild,
  webview.parent,
  publicAccess,
]);

/**
 * The type asks for single codes. If one of these became a block in ScreenCodes, the compiler
 * would object here, whereas deleting a block from the set of strings would do nothing.
 */
const notOnHuawei: readonly string[] = [services.map, services.notifications, services.notificationsConfig];

/** The screen codes and the home widgets that the roles may reach at this university. */
export function getAvailableScreens(
  roles?: readonly string[] | null,
  enabled?: readonly string[] | null,
  appConfig?: AppConfig | null,
): [screens: string[], widgets: string[]] {
  // One maintenance role among several is enough. It passes over both `enabled` and the roles of a
  // feature, but not the removal for Huawei. Without roles this is undefined, which counts as no.
  const seesAll = roles?.some((role) => maintenanceRoles.includes(role));
  // A feature has to be enabled and fit a role. A student with MARKS and OCCUPANCY enabled gets
  // MARKS alone, as OCCUPANCY asks for another role. Without roles, the enabled features that name
  // none still open; without an `enabled` list, no feature does.
  const features = FeatureCatalogue(appConfig).filter(
    (feature) =>
      seesAll ||
      (enabled?.includes(feature.key) && (!feature.roles || feature.roles.some((role) => roles?.includes(role)))),
  );
  // A set keeps the place where a code first came in, so the base screens stay in front and a
  // screen shared by two features appears once.
  const screens = new Set([...baseScreens, ...features.flatMap((feature) => feature.screens)]);
  // Has to follow the joining of all features, so that maintenance roles lose these screens too.
  // Deleting a code that is not in the set does nothing. The widgets are left as they are.
  if (BuildConfig.HUAWEI) for (const screen of notOnHuawei) screens.delete(screen);

  // Neither roles nor `enabled` play a part here: the names of the keys decide. A key without a
  // screen yields an empty list, which flatMap drops, so { certificates, other } adds just the
  // certificates screen.
  const downloads = Object.keys(appConfig?.download ?? {}).flatMap((key) => DownloadScreensMapping[key] ?? []);
  // Widgets are gathered from the same filtered features, each name once. MARKINGS brings two, and
  // a feature without widgets adds nothing.
  return [[...screens, ...downloads], [...new Set(features.flatMap((feature) => feature.widgets ?? []))]];
}
