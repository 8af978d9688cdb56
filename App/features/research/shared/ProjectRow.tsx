/*
 * Shows the name of the first named project of a record, with an optional caption above it and a
 * button that receives all the named ones. Nothing is drawn when no project has a name.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { ProjectReference } from '../lookups/ConfigInvestigationApi';
import { ResearchProjectButton } from './ResearchProjectButton';

interface ProjectRowProps {
  projects?: ProjectReference[] | null;
  caption?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The texts take the width that the button leaves, so a long name is cut after two lines and
 * doesn't push the button out.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m, marginTop: dimensions.margin_s },
    texts: { flex: 1 },
    caption: { ...fonts.small, color: colors.general_2 },
    name: { ...fonts.mediumRegular, color: colors.general_1 },
  });

/** The project that a record belongs to, of several the first, with the way to all of them. */
export function ProjectRow({ projects, caption, style }: ProjectRowProps) {
  const styles = useStyles(getStyles);
  // Filtering comes before the split, so a nameless entry at the front doesn't hide the row: the
  // names '', 'A' and 'B' give A as the project and B as the others.
  const [project, ...others] = (projects ?? []).filter(({ nombre_proyecto: name }) => !!name);
  if (!project) return null;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        {!!caption && <Text style={styles.caption}>{caption}</Text>}
        <Text style={styles.name} numberOfLines={2}>
          {project.nombre_proyecto}
        </Text>
      </View>
      <ResearchProjectButton projects={[project, ...others]} />
    </View>
  );
}
