import { RequestCard } from '../../shared/requests/RequestCard';
import type { JobOffer } from '../JobOffersApi';
import { companyOf, JobOfferFacts } from './JobOfferFacts';

interface JobOffersCardProps {
  data: JobOffer;
  onPress: () => void;
  onPressRequest: () => void;
}

export const JobOffersCard = ({ data, onPress, onPressRequest }: JobOffersCardProps) => (
  <RequestCard
    title={data.nombre_oferta}
    subtitle={companyOf(data)}
    onPress={onPress}
    onPressRequest={data.inscrito === 'S' ? undefined : onPressRequest}
    testID="jobOffersCard"
  >
    <JobOfferFacts data={data} />
  </RequestCard>
);
