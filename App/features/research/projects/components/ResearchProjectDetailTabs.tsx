/*
 * Defines the tabs of a project's detail, each as a name and a function that turns the project
 * into rows. One lists the participants team by team, the other the attached documents. Both
 * functions return an empty array when the project has no such data.
 */
import type { DetailTab } from '../../shared/TabbedDetail';
import type { ResearchProject } from '../ResearchProjectsApi';
import { AttachmentCard } from './AttachmentCard';
import { ParticipantsProjectCard } from './ParticipantsProjectCard';

/**
 * The teams in the order they are shown. people names the field to read, and title is a
 * translation key that also begins the row keys.
 */
const GROUPS = [
  { title: 'projects_tags_research_team', people: 'equipo_investigador' },
  { title: 'projects_tags_work_team', people: 'equipo_trabajo' },
  { title: 'projects_tags_contracteds', people: 'contratados' },
  { title: 'projects_tags_grant_holders', people: 'becarios' },
  { title: 'projects_tags_partners', people: 'socios' },
] as const;

export const ResearchProjectDetailTabs: readonly DetailTab<ResearchProject>[] = [
  {
    name: 'projects_tags_participants',
    // Two people in the first team and one in the second give three rows, with titles on the first
    // and the third. An empty team gives no row and so no title. The title within the key keeps
    // the first row of one team apart from the first of the next.
    rowsOf: ({ participantes }) => {
      const [participants] = participantes ?? [];
      // A team may have hundreds of people, and only the rows near the screen render: each person has one.
      return GROUPS.flatMap(({ title, people }) =>
        (participants?.[people] ?? []).map((contact, index) => (
          <ParticipantsProjectCard
            key={`${title} ${index}`}
            data={{ title: index === 0 ? title : undefined, contacts: [contact] }}
          />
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
