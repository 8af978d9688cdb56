/*
 * Shows milestones as a widget, each with its name, project and delivery date. It has a list of
 * its own in the store, filled by a request without arguments, and shares the change count with
 * the screen. Its upload button sends nothing itself: it navigates to the detail screen with the
 * milestone, where the file is chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useAppSelector, useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import type { WidgetProps } from '../../../../navigation/widgets/widget';
import { ActionSubject } from '../../../../ui/buttons/actionSubject';
import { UploadButton } from '../../../../ui/buttons/UploadButton';
import { BrandLineIcon } from '../../../../ui/pictures/BrandLineIcon';
import { Fact } from '../../../shared/requests/Fact';
import { ResearchWidget } from '../../shared/ResearchWidget';
import type { Milestone } from '../MilestonesApi';
import MilestonesActions from '../milestonesSlice';

/**
 * The first finds the menu entry of the milestones, the second is where the button leads.
 */
const { main, detail } = ScreenCodes.research.milestones;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    about: { flexGrow: 1 },
    name: { ...fonts.medium, color: colors.general_1 },
    project: { ...fonts.regular, color: colors.general_2, marginBottom: dimensions.margin_s },
    upload: { alignSelf: 'center', marginTop: dimensions.margin_m },
  });

/**
 * Gets the navigation as a callback, so it depends on nothing but the milestone, the theme and the
 * time zone.
 */
function CardContent({ data, onPressUpload }: { data: Milestone; onPressUpload: () => void }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The same steps as on the card of the list, so both places show the same day for a milestone.
  const delivery = parseFullDateReducedFormat(inZone(data.fecha_entrega, zone));
  return (
    <>
      <View style={styles.about}>
        <Text style={styles.name} numberOfLines={2}>
          {data.nombre_hito}
        </Text>
        <BrandLineIcon />
        {!!data.proyecto?.nombre_proyecto && (
          <Text style={styles.project} numberOfLines={2}>
            {data.proyecto.nombre_proyecto}
          </Text>
        )}
        <Fact icon={images.calendar} label="milestones_delivery" value={delivery} />
      </View>
      <ActionSubject value={data.nombre_hito}>
        <UploadButton
          small
          label={t('service_commissions_upload_button')}
          onPress={onPressUpload}
          style={styles.upload}
        />
      </ActionSubject>
    </>
  );
}

/** The first milestones of all projects. Their files are uploaded where each one is shown whole. */
export function Milestones({ navigation, webviewScreensFlat }: WidgetProps) {
  // With no menu entries, or none for this screen, find yields undefined and the empty object
  // keeps the destructuring from throwing. Id and title are then undefined, and the detail screen
  // opens without a title.
  const { id, title } = webviewScreensFlat?.find(({ key }) => key === main) ?? {};
  // Reading widgetData and not milestones keeps the widget independent of the project, search and
  // pages chosen on the screen.
  const { widgetData, changeCount } = useSlice('milestones', 'widgetData', 'changeCount');
  // The id and title are packed as webview because the detail screen expects its title there, as
  // it does when opened from the list.
  return (
    <ResearchWidget
      list={widgetData}
      request={MilestonesActions.milestonesWidgetRequest}
      changeCount={changeCount}
      renderContent={(milestone) => (
        <CardContent
          data={milestone}
          onPressUpload={() => navigation.navigate(detail, { milestone, webview: { id, title } })}
        />
      )}
      testID="Milestones"
    />
  );
}
