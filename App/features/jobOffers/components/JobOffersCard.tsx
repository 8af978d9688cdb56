/*
 * One offer in the list: the shared request card with the offer's name, company and short facts
 * inside.
 */
import { RequestCard } from '../../shared/requests/RequestCard';
import type { JobOffer } from '../JobOffersApi';
import { companyOf, JobOfferFacts } from './JobOfferFacts';

interface JobOffersCardProps {
  data: JobOffer;
  onPress: () => void;
  onPressRequest: () => void;
  isWaiting: boolean;
}

/**
 * An offer already asked for, marked "S", gets no request handler, so it can't be asked for again
 * from here.
 */
export const JobOffersCard = ({ data, onPress, onPressRequest, isWaiting }: JobOffersCardProps) => (
  <RequestCard
    title={data.nombre_oferta}
    subtitle={companyOf(data)}
    onPress={onPress}
    onPressRequest={data.inscrito === 'S' ? undefined : onPressRequest}
    isWaiting={isWaiting}
    testID="jobOffersCard"
    requestTestID="JobOffersCardButton"
  >
    <JobOfferFacts data={data} />
  </RequestCard>
);
