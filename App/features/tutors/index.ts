/*
 * Assembles the tutors feature from its slice, its workflows and its screens. Each request type is
 * bound through `latest` to one workflow together with the APIs it receives, and each screen is
 * loaded through a dynamic import under its route code.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { DownloadsApi } from '../shared/downloads/DownloadsApi';
import { TutorsApi } from './TutorsApi';
import { TutorsTypes, tutorsSlice } from './tutorsSlice';
import * as workflows from './tutorsWorkflows';

/**
 * The screens navigate with these same codes, so a route key must not be replaced by a different
 * one here alone.
 */
const { main, historic, detail } = ScreenCodes.academic.tutors;

/** A student's tutors, and what they have written about the student. */
export const tutors: Feature = {
  slices: [tutorsSlice],
  bindings: [
    latest(TutorsTypes.TUTOR_PROGRAMS_REQUEST, workflows.getTutorPrograms, TutorsApi, DownloadsApi),
    latest(TutorsTypes.TUTOR_HISTORIC_REQUEST, workflows.getTutorHistoric, TutorsApi, DownloadsApi),
    latest(TutorsTypes.TUTOR_OBSERVATIONS_REQUEST, workflows.getObservations, TutorsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/TutorsScreen'), 'TutorsScreen'),
    [historic]: lazyScreen(() => import('./screens/TutorsHistoricScreen'), 'TutorsHistoricScreen'),
    [detail]: lazyScreen(() => import('./screens/TutorsDetailScreen'), 'TutorsDetailScreen'),
  },
};
