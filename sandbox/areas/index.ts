/*
 * Gathers the areas of the sandbox into one array, so that whoever sets it up needs a single
 * import. An area is a function that receives get, post and the like and registers its own paths
 * with them; nothing is registered by importing it. Loading this module does load each area's
 * module, though, and with it the constants built at their top level. Some of those modules also
 * share data among themselves, as places does with its buildings and menu with records.
 */
import type { Area } from '../area';
import { absences } from './absences';
import { academic } from './academic';
import { accessMarks } from './accessMarks';
import { account } from './account';
import { attendance } from './attendance';
import { bookings } from './bookings';
import { budgets } from './budgets';
import { catalog } from './catalog';
import { cdu } from './cdu';
import { configuration } from './configuration';
import { contacts } from './contacts';
import { degrees } from './degrees';
import { directory } from './directory';
import { documentDelivery } from './documentDelivery';
import { documents } from './documents';
import { enrollment } from './enrollment';
import { enrollmentEvolution } from './enrollmentEvolution';
import { evaluation } from './evaluation';
import { events } from './events';
import { examDates } from './examDates';
import { help } from './help';
import { jobOffers } from './jobOffers';
import { legal } from './legal';
import { libraries } from './libraries';
import { mailbox } from './mailbox';
import { map } from './map';
import { markings } from './markings';
import { marks } from './marks';
import { menu } from './menu';
import { mobility } from './mobility';
import { news } from './news';
import { notices } from './notices';
import { notifications } from './notifications';
import { occupancy } from './occupancy';
import { payrolls } from './payrolls';
import { photos } from './photos';
import { places } from './places';
import { polls } from './polls';
import { purchaseRequests } from './purchases';
import { quillon } from './quillon';
import { reports } from './reports';
import { researchCalls } from './researchCalls';
import { researchLists } from './researchLists';
import { researchLookups } from './researchLookups';
import { researchProjects } from './researchProjects';
import { researchTimeSheet } from './researchTimeSheet';
import { schedule } from './schedule';
import { serviceCommissions } from './serviceCommissions';
import { social } from './social';
import { spacesUse } from './spacesUse';
import { students } from './students';
import { studyRooms } from './studyRooms';
import { subjects } from './subjects';
import { teachers } from './teachers';
import { training } from './training';
import { tutoredStudents } from './tutoredStudents';
import { tutors } from './tutors';
import { universityPages } from './universityPages';
import { utilities } from './utilities';
import { virtualCard } from './virtualCard';
import { wellness } from './wellness';

/**
 * An area takes part only when it stands here: adding one means an import above and a line in this
 * list, and an import alone leaves its paths out of the array. Each imported area appears once; a
 * second mention would hand the same function over twice. The order is not alphabetical like that
 * of the imports, so keep the position of the existing lines when adding another. The name is the
 * exported one, which may differ from the module's: purchaseRequests comes from purchases.
 */
export const areas: Area[] = [
  // One line each.
  configuration,
  account,
  legal,
  menu,
  notices,
  contacts,
  notifications,
  news,
  events,
  social,
  academic,
  places,
  map,
  photos,
  schedule,
  examDates,
  subjects,
  students,
  attendance,
  tutors,
  tutoredStudents,
  enrollment,
  occupancy,
  enrollmentEvolution,
  accessMarks,
  quillon,
  degrees,
  mobility,
  jobOffers,
  marks,
  markings,
  teachers,
  reports,
  documents,
  payrolls,
  training,
  polls,
  catalog,
  evaluation,
  absences,
  serviceCommissions,
  directory,
  libraries,
  wellness,
  utilities,
  universityPages,
  bookings,
  spacesUse,
  help,
  studyRooms,
  mailbox,
  virtualCard,
  cdu,
  documentDelivery,
  researchLookups,
  researchProjects,
  researchCalls,
  researchTimeSheet,
  researchLists,
  budgets,
  purchaseRequests,
];
