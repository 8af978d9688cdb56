import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import { type ChangeOptions, useChange } from '../../ui/hooks/useChange';
import type { JobOffer } from './JobOffersApi';
import JobOffersActions from './jobOffersSlice';

/** Asks for an offer, from its card or from its own screen, unless another one is being asked for. */
export function useSubscription(options?: Pick<ChangeOptions, 'requests' | 'onSuccess' | 'onDoubt'>) {
  const isRunning = useAppSelector(({ jobOffers }) => jobOffers.loadingSubscribe);
  const { send } = useChange({ ...options, success: t('job_offers_successfull_message') });
  return {
    isRunning,
    subscribe: ({ codigo_oferta, tipo_gestion, nombre_oferta }: JobOffer) =>
      send(JobOffersActions.jobOffersSubscribeRequest(codigo_oferta, tipo_gestion), nombre_oferta),
  };
}
