import { ScreenCodes } from '../../core/screenCodes';

export interface WidgetEntry {
  widgetKey: string;
  /** The screen that the widget belongs to. */
  key: string;
  /** The widget's place in the default choice; a widget without one is not in it. */
  order?: number;
}

const { academic, economic, research, rrhh, services } = ScreenCodes;

/** The home widgets that belong to an entry of the services menu. */
export const WebviewWidgets: readonly WidgetEntry[] = [
  { widgetKey: 'news', key: services.news.main, order: 1 },
  { widgetKey: 'events', key: services.events.main, order: 2 },
  { widgetKey: 'schedule', key: academic.schedule, order: 3 },
  { widgetKey: 'studentsSubjects', key: academic.studentSubjects.main, order: 4 },
  { widgetKey: 'marks', key: academic.marks.main, order: 5 },
  { widgetKey: 'groupOccupancy', key: academic.groupOccupancy.main, order: 11 },
  { widgetKey: 'catalog', key: academic.catalog.types, order: 19 },
  { widgetKey: 'teachingEvaluation', key: academic.teachingEvaluation },
  { widgetKey: 'enrollment', key: academic.enrollment.main },
  { widgetKey: 'spacesUse', key: services.spacesUse.main, order: 1 },
  { widgetKey: 'serviceCommissions', key: economic.serviceCommisions.main, order: 10 },
  { widgetKey: 'purchaseRequests', key: economic.purchaseRequests.main, order: 16 },
  { widgetKey: 'availableBalance', key: economic.availableBalance, order: 17 },
  { widgetKey: 'budgetExecution', key: economic.budgetExecution, order: 18 },
  { widgetKey: 'markingsAdd', key: rrhh.markings.main, order: 8.1 },
  { widgetKey: 'markingsList', key: rrhh.markings.main, order: 8.2 },
  { widgetKey: 'absencesPermissions', key: rrhh.absencesPermissions.main, order: 9 },
  { widgetKey: 'situationFunds', key: research.situationFunds, order: 13 },
  { widgetKey: 'milestones', key: research.milestones.main, order: 14 },
  { widgetKey: 'contracts', key: research.contracts, order: 15 },
  { widgetKey: 'scheduleRegister', key: research.registerSchedule.main, order: 12 },
  { widgetKey: 'degrees', key: academic.degrees.main, order: 6 },
];

/** The home widgets that are there whatever the menu holds. */
export const StaticWidgets: readonly WidgetEntry[] = [
  { widgetKey: 'newsRSS', key: services.newsRSS, order: 1 },
  { widgetKey: 'twitter', key: services.twitter, order: 1 },
];

/** What the home screen shows until the person chooses widgets. */
export const defaultWidgetKeys = (): string[] =>
  [...WebviewWidgets, ...StaticWidgets]
    .filter(({ order }) => order !== undefined)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map(({ widgetKey }) => widgetKey);
