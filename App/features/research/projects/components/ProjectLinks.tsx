/*
 * Draws the tiles that lead from a project to its related screens. A tile has to pass three tests:
 * the screen is available to the user, the project isn't marked as having nothing there, and the
 * menu holds an entry for it. The user slice supplies the permissions, the webview slice the
 * titles and icons.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { iconByName } from '../../../../Assets/images';
import { navigateWebview } from '../../../../core/menu/navigateWebview';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { TextIconCard } from '../../../../ui/cards/TextIconCard';
import { useLargeLetters } from '../../../../ui/hooks/useLetterScale';
import type { ResearchProject } from '../ResearchProjectsApi';

const { contracts, milestones, situationFunds, registerSchedule } = ScreenCodes.research;

/**
 * Pairs each screen with the project's field that tells whether it has something to show. The
 * order here is the order of the tiles. `as const` keeps the field names as literal types, so the
 * compiler checks project[has].
 */
const LINKS = [
  { key: contracts, has: 'tienecontratosbecas' },
  { key: milestones.main, has: 'tienehitos' },
  { key: situationFunds, has: 'tienesituacioneconomica' },
  { key: registerSchedule.main, has: 'tieneregistrohorario' },
] as const;

/**
 * The negative side margin makes up for the outer padding of the tiles. With a margin_s of 10 each
 * tile has 5 around it and the row reaches 5 further out on both sides, so the tiles line up with
 * the container's edges and stay 10 apart.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    links: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginTop: dimensions.margin_m,
      marginHorizontal: -dimensions.margin_s / 2,
    },
    link: { width: '50%', padding: dimensions.margin_s / 2 },
    whole: { width: '100%' },
  });

/** Opens what belongs to a project, as far as the person may see it. */
export function ProjectLinks({ project }: { project: ResearchProject }) {
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const hasLargeLetters = useLargeLetters();
  const menu = useAppSelector(({ webview }) => webview.webviewScreensFlat);
  const available = useAppSelector(({ user }) => user.availableScreens);
  // Just the code and the name go along with the navigation, not the whole record.
  const { codigo_proyecto, nombre_proyecto } = project;
  // Only 'N' hides a link, so a missing flag lets it through; without a list of available screens
  // nothing passes. The `?? []` drops links that the menu doesn't hold. If three of the links are
  // available, one of them is marked 'N' and another isn't in the menu, one tile remains.
  const entries = LINKS.filter(({ key, has }) => available?.includes(key) && project[has] !== 'N').flatMap(
    ({ key }) => menu?.find((entry) => entry.key === key) ?? [],
  );
  // Without this an empty row would still take up its top margin.
  if (entries.length === 0) return null;
  // With large letters the later style wins, and each tile fills a line instead of half of one.
  return (
    <View style={styles.links}>
      {entries.map((entry) => (
        <View key={entry.key} style={[styles.link, hasLargeLetters && styles.whole]}>
          <TextIconCard
            title={entry.title ?? undefined}
            icon={iconByName(images, entry.iconName)}
            onPress={() =>
              navigateWebview(entry, navigation, undefined, undefined, {
                project: { codigo_proyecto, nombre_proyecto },
              })
            }
          />
        </View>
      ))}
    </View>
  );
}
