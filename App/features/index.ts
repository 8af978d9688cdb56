import type { Feature } from '../navigation/feature';
import { absences } from './absences';
import { accessMarks } from './accessMarks';
import { attendance } from './attendance';
import { bookings } from './bookings';
import { catalog } from './catalog';
import { cdu } from './cdu';
import { degrees } from './degrees';
import { directory } from './directory';
import { documentDelivery } from './documentDelivery';
import { documents } from './documents';
import { budgets } from './economic/budgets';
import { purchaseRequests } from './economic/purchaseRequests';
import { serviceCommissions } from './economic/serviceCommissions';
import { economic } from './economic/shared';
import { enrollment } from './enrollment';
import { enrollmentEvolution } from './enrollmentEvolution';
import { evaluation } from './evaluation';
import { events } from './events';
import { examDates } from './examDates';
import { help } from './help';
import { jobOffers } from './jobOffers';
import { libraries } from './libraries';
import { mailbox } from './mailbox';
import { map } from './map';
import { markings } from './markings';
import { marks } from './marks';
import { mobility } from './mobility';
import { news } from './news';
import { occupancy } from './occupancy';
import { payrolls } from './payrolls';
import { polls } from './polls';
import { quillon } from './quillon';
import { researchCalls } from './research/calls';
import { contracts } from './research/contracts';
import { situationFunds } from './research/funds';
import { researchLookups } from './research/lookups';
import { milestones } from './research/milestones';
import { researchProjects } from './research/projects';
import { researchTimeSheet } from './research/timeSheet';
import { schedule } from './schedule';
import { academic } from './shared/academic';
import { additions } from './shared/additions';
import { drafts } from './shared/drafts';
import { photos } from './shared/photos';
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

/** What the university offers: a new feature is one line here. None of it runs before the first screen is painted. */
export const features: readonly Feature[] = [
  photos,
  additions,
  drafts,
  economic,
  purchaseRequests,
  news,
  events,
  social,
  map,
  academic,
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
  contracts,
  milestones,
  situationFunds,
  budgets,
];
