/*
 * Lists the projects of a record in a bottom sheet, with their details and a way to the detail
 * screen of each. The parent opens the sheet through a ref, while closing stays in here. Whether a
 * project can be opened depends on the screens available to the user, and the menu in the store
 * supplies the title that goes along with the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { FullButton } from '../../../ui/buttons/FullButton';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { ProjectReference } from '../lookups/ConfigInvestigationApi';
import { ProjectDetails } from './ProjectDetails';

const { main, detail } = ScreenCodes.research.projects;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    heading: { ...fonts.title2, color: colors.general_1, marginBottom: dimensions.margin_s },
    project: { gap: dimensions.margin_s },
    next: {
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      borderTopWidth: dimensions.border_ml,
      borderTopColor: colors.general_3,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    name: { ...fonts.medium, flex: 1, color: colors.general_1 },
    button: { marginTop: dimensions.margin_l },
  });

interface ResearchProjectModalProps {
  ref: Ref<Pick<BottomModalHandle, 'open'>>;
  projects: readonly ProjectReference[];
}

/** The sheet with the projects that a record belongs to. Each leads to its detail. */
export function ResearchProjectModal({ ref, projects }: ResearchProjectModalProps) {
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const sheet = useRef<BottomModalHandle>(null);
  // The parent gets open and nothing else of the sheet. The inner ref is read at the moment of the
  // call, so the handle never goes stale and needs no dependencies.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }), []);
  const menu = useAppSelector(({ webview }) => webview.webviewScreensFlat);
  // While the list of screens is absent this is undefined, which counts as not allowed.
  const canOpen = useAppSelector(({ user }) => user.availableScreens?.includes(detail));

  /** Nothing where there is no detail to open. */
  const openerOf = ({ codigo_proyecto: code }: ProjectReference) => {
    // The missing function is also the sign to draw no button: both kinds of button below are
    // rendered only if there is an opener.
    if (!canOpen || code === undefined) return undefined;
    return () => {
      // The id and title come from the menu entry of the main projects screen, not from that of
      // the detail. Without a menu or such an entry both are undefined, and the navigation still
      // takes place.
      const { id, title } = menu?.find(({ key }) => key === main) ?? {};
      navigation.navigate(detail, { id: code, webview: { id, title } });
      sheet.current?.close();
    };
  };
  // A single project needs no heading and gets a full-width button under its details. With two or
  // more, a heading comes first and an arrow stands beside each name that can be opened.
  const isSeveral = projects.length > 1;
  return (
    <BottomModal ref={sheet} testID="ResearchProjectModal">
      {isSeveral && (
        <Text style={styles.heading} accessibilityRole="header">
          {t('contracts_multiple_projects')}
        </Text>
      )}
      {projects.map((project, index) => {
        const open = openerOf(project);
        const goTo = t('contracts_navigate_project');
        return (
          <View key={index} style={[styles.project, index > 0 && styles.next]}>
            <View style={styles.row}>
              <Text style={styles.name} accessibilityRole="header">
                {project.nombre_proyecto}
              </Text>
              {isSeveral && open && (
                <Button
                  icon={images.arrowRight}
                  accessibityText={`${goTo}: ${project.nombre_proyecto}`}
                  onPress={open}
                />
              )}
            </View>
            <ProjectDetails data={project} />
            {!isSeveral && open && <FullButton title={goTo} onPress={open} style={styles.button} />}
          </View>
        );
      })}
    </BottomModal>
  );
}
