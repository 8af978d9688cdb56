import { t } from '../../core/i18n/Translator';
import { useChange } from '../../ui/hooks/useChange';
import type { JobOffer } from './JobOffersApi';
import JobOffersActions from './jobOffersSlice';

/** Asks for an offer, from its card or from its own screen. */
export function useSubscription() {
  const { send, isRunning } = useChange({ success: t('job_offers_successfull_message') });
  return {
    isRunning,
    subscribe: ({ codigo_oferta, tipo_gestion }: JobOffer) =>
      send(JobOffersActions.jobOffersSubscribeRequest(codigo_oferta, tipo_gestion)),
  };
}
