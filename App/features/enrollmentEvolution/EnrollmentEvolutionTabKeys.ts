import { t } from '../../core/i18n/Translator';

/** The lists of the feature, by the names under which the back end sorts them. */
export const EnrollmentEvolutionTabKeys = { centers: 'centros', plans: 'planes', subjects: 'asignaturas' } as const;

export type EnrollmentEvolutionTab = (typeof EnrollmentEvolutionTabKeys)[keyof typeof EnrollmentEvolutionTabKeys];

export const getEnrollmentEvolutionMapping = () => [
  { key: EnrollmentEvolutionTabKeys.centers, name: t('enrollment_evolution_tab_center') },
  { key: EnrollmentEvolutionTabKeys.plans, name: t('enrollment_evolution_tab_plan') },
];
