import { latest } from '../../../core/store/bindings';
import type { StoreFeature } from '../../../core/store/feature';
import { AcademicApi } from './AcademicApi';
import { academicSlice, ConfigAcademicTypes } from './academicSlice';
import * as workflows from './academicWorkflows';

/** The study plans and periods that every academic screen starts from. */
export const academic: StoreFeature = {
  slices: [academicSlice],
  bindings: [
    latest(ConfigAcademicTypes.CONFIG_ACADEMIC_REQUEST, workflows.getStudyPlans, AcademicApi),
    latest(ConfigAcademicTypes.SUBJECT_PLANS_REQUEST, workflows.getSubjectPlans, AcademicApi),
    latest(ConfigAcademicTypes.PERIODS_STUDENT_REQUEST, workflows.getPeriodsStudent, AcademicApi),
    latest(ConfigAcademicTypes.PERIODS_TEACHER_REQUEST, workflows.getPeriodsTeacher, AcademicApi),
    latest(ConfigAcademicTypes.LANGUAGES_REQUEST, workflows.getLanguages, AcademicApi),
    latest(ConfigAcademicTypes.INTEGRATED_COURSES_REQUEST, workflows.getIntegratedCourses, AcademicApi),
  ],
};
