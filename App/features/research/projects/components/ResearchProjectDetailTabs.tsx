import type { DetailTab } from '../../shared/TabbedDetail';
import type { ResearchProject } from '../ResearchProjectsApi';
import { AttachmentCard } from './AttachmentCard';
import { ContactProjectCard } from './ContactProjectCard';

const GROUPS = [
  { name: 'projects_tags_research_team', people: 'equipo_investigador' },
  { name: 'projects_tags_work_team', people: 'equipo_trabajo' },
  { name: 'projects_tags_contracteds', people: 'contratados' },
  { name: 'projects_tags_grant_holders', people: 'becarios' },
  { name: 'projects_tags_partners', people: 'socios' },
] as const;

export const ResearchProjectDetailTabs: readonly DetailTab<ResearchProject>[] = [
  {
    name: 'projects_tags_participants',
    rowsOf: ({ participantes }) => {
      const [participants] = participantes ?? [];
      return GROUPS.flatMap(({ name, people }) =>
        (participants?.[people] ?? []).map((person, index) => (
          <ContactProjectCard key={`${name} ${index}`} data={person} group={index === 0 ? name : undefined} />
        )),
      );
    },
  },
  {
    name: 'projects_tags_information',
    rowsOf: ({ adjuntos }) =>
      (adjuntos ?? []).map((attachment, index) => <AttachmentCard key={index} data={attachment} />),
  },
];
