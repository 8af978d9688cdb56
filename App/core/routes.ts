import type { ScreenEntry } from './menu/webviewSlice';
import type { ScreenCodes } from './screenCodes';
import type { CodeInfo } from './user/userSlice';

type Texts<Codes> = Codes extends string ? Codes : { [Key in keyof Codes]: Texts<Codes[Key]> }[keyof Codes];

export type RouteName = Texts<Omit<typeof ScreenCodes, 'webview'>> | Texts<Omit<typeof ScreenCodes.webview, 'actions'>>;

/** The menu entry through which a screen was opened: its header shows it, and its detail screens are handed the same one. */
export type OpenedEntry = Pick<ScreenEntry, 'id' | 'title'>;

type RecordId = { id: string | number };

/** The first steps open some configuration screens with a lighter header and a button that leads on. */
interface OnboardingStep {
  useTransparentHeader?: boolean;
  showOnboardingNextButton?: boolean;
}

/** One group of a subject in a period, as its teachers open its students and its roll call. */
export interface GroupRouteParams {
  periodId?: string;
  subjectCode?: string | number;
  groupCode?: string | number | null;
  activityCode?: string | number | null;
  /** The roll call's outcome names it. */
  subjectName?: string | null;
}

/** What the map shows at once: one ready item, or the published one of this entity and id. */
export interface MapRouteParams {
  data?: object;
  entity?: string;
  id?: string | number;
}

/** One published place; its title when the menu entry's doesn't fit. */
interface CmsDetailRouteParams {
  entity: string;
  nid?: string | number | null;
  title?: string;
}

export interface RestaurantMenu {
  name?: string | null;
  file_pdf?: string | null;
  link_menu?: string | null;
}

/**
 * What a screen is opened with, by its route name. A screen without a line here takes a menu entry alone. A feature
 * whose screen is handed one of its own records adds the line itself.
 */
export interface OwnParameters {
  LOGIN_DK_REGISTER: { codeInfo?: CodeInfo | null; code?: string | null };
  LOGIN_DK_WELCOME_REGISTER: { email?: string };
  POLICY: Pick<OnboardingStep, 'useTransparentHeader'>;
  CAMPUS_CONFIG: OnboardingStep;
  WIDGETS_CONFIG: OnboardingStep;
  BIRTHDAY_USER: { keyType?: string };
  NEWS_DTL: RecordId;
  EVENTS_DTL: RecordId;
  /** The study plan that is shown first. */
  MARKS: { studyPlanCode?: string | number };
  SUBJECTS_DTL: RecordId & { studyPlan?: string | number; academicPeriod?: string; isTeacher?: boolean };
  /** A day like "2025-03-07": with it the person can choose another day, week or month. */
  MARKINGS_SUMMARY: { defaultDate?: string };
  /** One group's timetable, or the whole one. */
  SCHEDULE: Pick<GroupRouteParams, 'groupCode' | 'activityCode'>;
  POLLS_DETAIL: RecordId;
  STUDENTS_DTL: GroupRouteParams;
  STUDENTS_SRC: { periodId?: string; search?: string };
  AC_ASSISTANCE: GroupRouteParams;
  /** The day that was chosen, like "2025-03-07". Until one is, it is today or the day that its marks have kept. */
  AC_ROLL_CALL: GroupRouteParams & { day?: string; markedDay?: string };
  PURCHASES_DTL: RecordId;
  TRAINING_DTL: RecordId & { status: 'Available' | 'Requested' };
  COMMISSIONS_DTL: RecordId;
  MAP: MapRouteParams;
  CMS_DTL: CmsDetailRouteParams;
  RES_MENU: { menus?: RestaurantMenu[] | null };
}

interface Opened {
  webview?: OpenedEntry;
}

type ParametersOf<Own> = Partial<Own> extends Own ? (Own & Opened) | undefined : Own & Opened;

export type RouteParameters = {
  [Name in RouteName]: ParametersOf<Name extends keyof OwnParameters ? OwnParameters[Name] : Opened>;
};

declare global {
  namespace ReactNavigation {
    /** Types `useNavigation` everywhere: a misspelt route or a forgotten id fails the type check. */
    interface RootParamList extends RouteParameters {
      /** The container of the tabs. */
      APP: object | undefined;
    }
  }
}
