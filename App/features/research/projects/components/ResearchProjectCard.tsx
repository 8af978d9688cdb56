/*
 * Shows a project in one of two forms, chosen by whether onPress is given. With it the card is a
 * short summary to press; without it the card adds investigators, balance and funding body, and
 * the links take the place of the buttons.
 */
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { Fact } from '../../../shared/requests/Fact';
import { ProjectDetails } from '../../shared/ProjectDetails';
import { ProjectStatus } from '../../shared/ProjectStatus';
import { ResearchCard } from '../../shared/ResearchCard';
import type { ResearchProject } from '../ResearchProjectsApi';
import { ProjectLinks } from './ProjectLinks';

interface ResearchProjectCardProps {
  data: ResearchProject;
  /** Opens the project. Without it the card tells all that is known, and leads to what belongs to the project. */
  onPress?: () => void;
}

export function ResearchProjectCard({ data, onPress }: ResearchProjectCardProps) {
  const { images } = useTheme().theme;
  // Only the first entry of participantes is read, and it holds the teams as lists. A null or
  // empty list leaves people undefined, which the optional chaining below allows for.
  const [people] = data.participantes ?? [];
  // The amount is formatted only when saldo is neither zero nor missing; otherwise Fact gets
  // undefined.
  return (
    <ResearchCard
      status={<ProjectStatus data={data} />}
      title={data.nombre_proyecto}
      onPress={onPress}
      buttons={!onPress && <ProjectLinks project={data} />}
      testID="ResearchProjectCard"
    >
      <ProjectDetails data={data} />
      {!onPress && (
        <>
          {(people?.investigadores_ppal ?? []).map(({ nombre_investigador }, index) => (
            <Fact key={index} icon={images.user} value={nombre_investigador} />
          ))}
          <Fact icon={images.price} value={data.saldo ? currencyFormat(data.saldo) : undefined} />
          <Fact icon={images.buildingInstitution} value={data.nombre_entfinanciadora} />
        </>
      )}
    </ResearchCard>
  );
}
