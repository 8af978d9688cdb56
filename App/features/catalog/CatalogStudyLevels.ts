import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';

/** The study levels that the app knows, by the names that the back end gives them. */
export const CatalogStudyLevels = ({ images }: Theme) => [
  { key: 'GRADO', name: t('filter_screen_degree_placeholder'), widgetIcon: images.grade },
  { key: 'POSGRADO', name: t('filter_screen_postgraduate_placeholder'), widgetIcon: images.postgrade },
];
