import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { AcademicApi } from '../shared/academic/AcademicApi';
import { TeachersApi } from '../shared/academic/TeachersApi';
import { SubjectsApi } from './SubjectsApi';
import { SubjectsTypes, subjectsSlice } from './subjectsSlice';
import * as workflows from './subjectsWorkflows';

export const subjects: Feature = {
  slices: [subjectsSlice],
  bindings: [
    latest(SubjectsTypes.SUBJECTS_REQUEST, workflows.getSubjects, SubjectsApi),
    latest(SubjectsTypes.TEACHER_SUBJECTS_REQUEST, workflows.getTeacherSubjects, SubjectsApi),
    latest(SubjectsTypes.SUBJECTS_DETAIL_REQUEST, workflows.getSubjectsDetail, SubjectsApi, TeachersApi),
    latest(SubjectsTypes.WIDGET_SUBJECTS_REQUEST, workflows.getWidgetSubjects, SubjectsApi, AcademicApi),
  ],
};
