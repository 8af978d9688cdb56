/*
 * Shows the available campuses as a two-column grid of pictures that acts as one radio group. The
 * list, the stored preference and the loading flag come from the config slice; a press dispatches
 * the nid of the campus, and the mark moves once the slice holds the new preference. The screen
 * keeps no choice of its own. Route params decide the header and the button that leads on, both
 * taken from ConfigHeader.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import ConfigActions from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { sameValue } from '../../core/sameValue';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { BouncesView } from '../../ui/lists/BouncesView';
import { Loading } from '../../ui/messages/Loading';
import { RemoteImage } from '../../ui/pictures/RemoteImage';
import { ScreenView } from '../../ui/screens/ScreenView';
import { ConfigHeader, OnboardingNextButton, useOnboardingParams } from './ConfigHeader';

/**
 * Grid and cell each take half of margin_m as padding, so the space at the edges equals the space
 * between neighbours: with a margin_m of 16, both are 8 + 8 = 16.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions.margin_xxxl * 2 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', padding: dimensions.margin_m / 2 },
    cell: { width: '50%', padding: dimensions.margin_m / 2, gap: dimensions.margin_s },
    other: { opacity: 0.4 },
    image: { width: '100%', aspectRatio: 1, borderRadius: dimensions.border_radius_regular },
    title: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
  });

export function CampusConfigScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { availableCampus, campusPreference, loadingCampus } = useSlice(
    'config',
    'availableCampus',
    'campusPreference',
    'loadingCampus',
  );
  // The onboarding button uses this too: it dispatches the stored preference once more before it
  // goes back. With no preference stored, it just goes back.
  const choose = (campus: string) => dispatch(ConfigActions.editCampusPreferences(campus));
  return (
    <ScreenView fullScreen useTransparentStatusBar={useOnboardingParams().useTransparentHeader}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <ConfigHeader title={t('campus_settings_title')} />
        <View style={styles.grid} accessibilityRole="radiogroup">
          {(availableCampus ?? []).map(({ nid, title, image }) => {
            // The chosen cell has no press handler, so pressing it again dispatches nothing, and
            // an activeOpacity of 1 keeps it from fading under the finger. Cells that aren't
            // chosen are dimmed.
            const isChosen = sameValue(nid, campusPreference);
            return (
              <Touchable
                key={nid}
                style={[styles.cell, !isChosen && styles.other]}
                activeOpacity={isChosen ? 1 : undefined}
                onPress={isChosen ? undefined : () => choose(nid)}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                accessibityText={title}
              >
                <RemoteImage address={image} style={styles.image} />
                <Text style={styles.title}>{title}</Text>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
      <OnboardingNextButton onPress={() => campusPreference && choose(campusPreference)} />
      {loadingCampus && <Loading />}
    </ScreenView>
  );
}
