import { every, latest } from '../../../core/store/bindings';
import type { StoreFeature } from '../../../core/store/feature';
import { EconomicApi } from './EconomicApi';
import { ConfigEconomicTypes, economicSlice } from './economicSlice';
import { economicDownload, getPeriodsEconomic, getSpendingCenters } from './economicWorkflows';

/** The exercises, spending centres and documents of all economic features. */
export const economic: StoreFeature = {
  slices: [economicSlice],
  bindings: [
    latest(ConfigEconomicTypes.AVAILABLE_EXERCISES_REQUEST, getPeriodsEconomic, EconomicApi),
    latest(ConfigEconomicTypes.SPENDING_CENTERS_REQUEST, getSpendingCenters, EconomicApi),
    every(ConfigEconomicTypes.ECONOMIC_DOWNLOAD_REQUEST, economicDownload, EconomicApi),
  ],
};
