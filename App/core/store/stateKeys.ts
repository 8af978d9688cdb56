/** Every slice that the store holds, in the order in which the reducers see an action. */
export const stateKeys = (
  'user config map news events notifications directory utilities restaurants transports emergencies social ' +
  'technological help wellness wellnessFiles voluntary academic students photos additions drafts schedule subjects marks enrollment degrees university groupOccupancy ' +
  'mobilityGrants jobOffers catalog accessMarks teachingEvaluation assistControl teachers polls downloads ' +
  'loginInformation libraries parking legalNotice accommodations sports calendar investigation researchAnnouncements ' +
  'milestones situationFunds registerSchedule researchProjects economic availableBalance contractsGrants ' +
  'purchaseRequests serviceCommissions rrhh training absencesPermissions renumerations budgetExecution ' +
  'budgetModifications academicOffer termsAndConditions privacyPolicy markings webview menuDetail twitter ' +
  'enrollmentEvolution favorite vCard tutors tutoredStudents quillon cdu studyRoom communicationMailbox spacesUse ' +
  'examDates booking accesibility documentDelivery assistance'
).split(' ');
