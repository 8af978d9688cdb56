/*
 * Shows which public profile is in use and offers the few settings that need no account. The
 * profile is looked up from the roles in the user slice, and its icon and title stand on a
 * coloured block that CurveShape finishes off below. Changing the profile is done by requesting a
 * logout; the other buttons open the notification settings or navigate to a legal text. The screen
 * has no state of its own, so it follows the store and the theme.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { serviceErrorLog } from '../../core/logs';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import type { RouteName } from '../../core/routes';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { PublicRolesMapping } from '../../core/user/roles';
import UserActions from '../../core/user/userSlice';
import { hasNotificationSettings, NotificationSettings } from '../../platform/push';
import { Button } from '../../ui/buttons/Button';
import { Header } from '../../ui/headers/Header';
import { useScreenWidth } from '../../ui/hooks/useScreenWidth';
import { ScreenView } from '../../ui/screens/ScreenView';
import { CurveShape } from '../menu/CurveShape';

/**
 * Both are used as route names by the buttons at the end of the page.
 */
const { privacyPolicy, termsAndConditions } = ScreenCodes.core;

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  // The text colour is worked out from the theme's own primary colour, so the title and the
  // underlined label follow when a theme changes it.
  const onColor = readableColor(colors.white, colors.primary);
  return StyleSheet.create({
    profile: {
      alignItems: 'center',
      gap: dimensions.margin_s,
      padding: dimensions.margin_l,
      // Where pixels are fractions, a line would shine through between the coloured parts.
      marginVertical: -1,
      backgroundColor: colors.primary,
    },
    title: { ...fonts.titiliumweb_bold_18, color: onColor },
    change: { color: onColor, textDecorationLine: 'underline' },
    buttons: { margin: dimensions.margin_xl, gap: dimensions.margin_l, alignItems: 'flex-start' },
    notifications: { gap: dimensions.margin_s },
    introduction: { ...fonts.regular, color: colors.general_2 },
  });
};

/** The page of someone who looks around without an account. */
export function PublicProfileScreen() {
  const dispatch = useAppDispatch();
  const navigation: ScreenOpener = useNavigation();
  const { theme } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  const width = useScreenWidth();
  const roles = useAppSelector((state) => state.user.roles);
  // The first match in the order of the mapping wins, not the first role of the person: with a
  // mapping of A, B and roles of B, A, the result is A. Without roles or a match there is no
  // profile; the icon is then left out and the title stays empty, but the button for changing the
  // profile remains.
  const profile = PublicRolesMapping(theme).find(({ tag }) => roles?.includes(tag));
  // The same pair of colours as in getStyles, needed here again because the icon and the button
  // take their colour as a prop and not from a style.
  const onColor = readableColor(colors.white, colors.primary);
  // The buttons further down stand on the general background and not on the primary colour, so
  // they need a colour of their own.
  const color = readableColor(colors.terciary, colors.general_background);
  // Returns a handler and doesn't navigate itself, so it can be called while rendering.
  const open = (screen: RouteName) => () => navigation.navigate(screen);

  // The notification block depends on hasNotificationSettings and disappears together with its
  // introduction. Opening those settings is asynchronous; a failure goes to the service log and
  // the page stays as it is.
  return (
    <ScreenView fullScreen>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Header />
        <View style={styles.profile}>
          {profile && (
            <profile.icon
              width={dimensions.size_64}
              height={dimensions.size_64}
              stroke={onColor}
              strokeWidth={dimensions.icons_stroke_width_normal}
            />
          )}
          <Text style={styles.title}>{profile?.title}</Text>
          <Button
            label={t('aspirants_change_profile')}
            textIconColor={onColor}
            labelStyle={styles.change}
            onPress={() => dispatch(UserActions.logoutRequest())}
          />
        </View>
        <CurveShape width={width} />
        <View style={styles.buttons}>
          {hasNotificationSettings && (
            <View style={styles.notifications}>
              <Button
                icon={images.messageSquare}
                label={t('aspirants_config_notifications')}
                textIconColor={color}
                onPress={() => NotificationSettings.open().catch(serviceErrorLog)}
              />
              <Text style={styles.introduction}>{t('aspirants_active__introduction_notifications')}</Text>
            </View>
          )}
          <Button
            icon={images.fileText}
            label={t('privacy_policy_title')}
            textIconColor={color}
            onPress={open(privacyPolicy)}
          />
          <Button
            icon={images.alert}
            label={t('terms_and_conditions_title')}
            textIconColor={color}
            onPress={open(termsAndConditions)}
          />
        </View>
      </ScrollView>
    </ScreenView>
  );
}
