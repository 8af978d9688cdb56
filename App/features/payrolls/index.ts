/*
 * Gathers what the app needs to run the payroll feature: its slice of the store, the workflow that
 * answers each of the three requests, and its screen, loaded through a dynamic import.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { RenumerationsApi } from './RenumerationsApi';
import { RenumerationsTypes, renumerationsSlice } from './renumerationsSlice';
import { getLastMonthRenumeration, getPayRolls, getPayrollDetail } from './renumerationsWorkflows';

/**
 * A new request needs its binding here; without it the reducer would run but nobody would call the
 * back end.
 */
export const payrolls: Feature = {
  slices: [renumerationsSlice],
  bindings: [
    latest(RenumerationsTypes.RENUMERATIONS_MONTHS_REQUEST, getLastMonthRenumeration, RenumerationsApi),
    latest(RenumerationsTypes.RENUMERATIONS_PAYROLLS_REQUEST, getPayRolls, RenumerationsApi),
    latest(RenumerationsTypes.RENUMERATIONS_PAYROLL_DETAIL_REQUEST, getPayrollDetail, RenumerationsApi),
  ],
  routes: {
    [ScreenCodes.rrhh.remunerations]: lazyScreen(() => import('./screens/RenumerationsScreen'), 'RenumerationsScreen'),
  },
};
