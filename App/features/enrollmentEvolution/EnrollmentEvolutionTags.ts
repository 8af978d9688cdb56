/*
 * Names the figures and gives each its translated label. The names also serve as keys:
 * EvolutionList looks up a figure's amount, total and format by them.
 */
import { t } from '../../core/i18n/Translator';
import type { TagItem } from '../../ui/chips/tagItem';

/** The figures that centres and plans are compared by. */
export const EnrollmentEvolutionTags = {
  enrollmentNumber: 'enrollmentNumber',
  totalAmount: 'totalAmount',
  maxAmount: 'maxAmount',
} as const;

export type EnrollmentEvolutionTag = keyof typeof EnrollmentEvolutionTags;

/**
 * A function, so that the labels are translated when asked for and not once at load.
 */
export const getEnrollmentEvolutionTagMapping = (): TagItem<EnrollmentEvolutionTag>[] => [
  { tid: EnrollmentEvolutionTags.enrollmentNumber, name: t('enrollment_evolution_tag_enrollment_number') },
  { tid: EnrollmentEvolutionTags.totalAmount, name: t('enrollment_evolution_tag_amount_total') },
  { tid: EnrollmentEvolutionTags.maxAmount, name: t('enrollment_evolution_tag_amount_max') },
];
