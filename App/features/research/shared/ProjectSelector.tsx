/*
 * Offers the researcher's projects in a full-screen selector, with options from the lookup of
 * reduced projects. The choice isn't kept here: the parent passes it in as project and must store
 * what onChange reports.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { useLookup } from '../../shared/lookups/useLookup';
import { useMenuEntry } from '../../shared/menuEntry';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import ConfigInvestigationActions, { lookups } from '../lookups/investigationSlice';

interface ProjectSelectorProps {
  label: string;
  project?: ReducedProject | null;
  /** Told null when the choice was given up. */
  onChange: (project: ReducedProject | null) => void;
  style?: StyleProp<ViewStyle>;
}

/** Chooses one of the researcher's projects. */
export function ProjectSelector({ label, project, onChange, style }: ProjectSelectorProps) {
  // A missing menu entry and a null title both end up as undefined.
  const title = useMenuEntry()?.title ?? undefined;
  const projects = useLookup(
    'investigation',
    lookups.fields.projectsReduced,
    ConfigInvestigationActions.getProjectsReducedRequest,
  );
  // The lookup is spread first, so the props after it win over its own of the same name. Projects
  // are told apart by code, since two may bear the same name.
  return (
    <FullScreenTextSelector<ReducedProject>
      {...projects}
      searchingApi
      itemKey={({ codigo_proyecto }) => codigo_proyecto}
      itemName={({ nombre_proyecto }) => nombre_proyecto}
      value={project}
      onChange={onChange}
      defaultValue={label}
      screenName={title}
      style={style}
    />
  );
}
