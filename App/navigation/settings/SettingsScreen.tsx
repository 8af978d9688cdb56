/*
 * Builds the settings page: name and role titles at the top, then the sections that
 * getSettingsSections derives from the available screens, then the version. A press on an entry
 * ends up in open, which either acts on the spot or navigates. The dark mode switch goes another
 * way, through changeDarkMode to the theme provider, with a loading overlay controlled by local
 * state. Everything else shown about the person is read from the user slice.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { capitalize } from '../../core/capitalize';
import { t } from '../../core/i18n/Translator';
import { serviceErrorLog } from '../../core/logs';
import { navigateWebview } from '../../core/menu/navigateWebview';
import type { ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BasicRolesMapping, ExtraRolesMapping } from '../../core/user/roles';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { appVersion } from '../../platform/deviceInfo';
import { NotificationSettings } from '../../platform/push';
import { Header } from '../../ui/headers/Header';
import { BouncesView } from '../../ui/lists/BouncesView';
import { Loading } from '../../ui/messages/Loading';
import { ScreenView } from '../../ui/screens/ScreenView';
import { MenuSection } from '../menu/MenuSection';
import { getSettingsSections } from './getSettingsSections';
import { SwitchItem } from './SwitchItem';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions.margin_l },
    person: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_l, gap: dimensions.margin_s / 2 },
    name: { ...fonts.titiliumweb_semi_bold_32, color: colors.general_1 },
    roles: { ...fonts.regular, color: colors.general_2 },
    darkMode: { margin: dimensions.margin_s / 2 },
    footer: { alignItems: 'center', marginTop: dimensions.margin_l },
    product: { ...fonts.small, color: colors.general_2 },
  });

/**
 * Turns role codes into one line of text such as 'Title A | Title B'. The order is that of the
 * mappings, basic groups before extra ones, whatever the order of the codes.
 */
function useRoleTitles(): string {
  const { theme } = useTheme();
  // Both hooks run before the return for guests, so their order stays the same when isGuest
  // changes.
  const { isGuest, roles, activeExtraRoles } = useSlice('user', 'isGuest', 'roles', 'activeExtraRoles');
  if (isGuest) return t('guest');
  // Either list may be null and then counts as empty; with no codes at all the result is an empty
  // string.
  const codes = [...(roles ?? []), ...(activeExtraRoles ?? [])];
  // Filtering the groups and not the codes lists a group once even if several codes belong to it:
  // a group with the roles X and Y gives one title to someone who has both.
  return [...BasicRolesMapping(theme), ...ExtraRolesMapping(theme)]
    .filter((group) => group.roles.some((code) => codes.includes(code)))
    .map(({ title }) => title)
    .join(' | ');
}

export function SettingsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const fullName = useAppSelector((state) => state.user.fullName);
  const availableScreens = useAppSelector((state) => state.user.availableScreens);
  const roleTitles = useRoleTitles();
  // isDark gives the switch its starting position; from then on SwitchItem keeps its own, so it
  // turns at once while the theme change is still to come.
  const { isDark, setDarkTheme } = useTheme();
  const [loadingDarkMode, setLoadingDarkMode] = useState(false);

  // Every screen renders anew, so the spinner has to be on show before that begins.
  const changeDarkMode = (value: boolean) => {
    setLoadingDarkMode(true);
    // Without a delay given, the timeout merely moves the work to a later task, which lets this
    // handler finish first. The overlay is switched off after setDarkTheme has returned, so these
    // two calls have to keep their order.
    setTimeout(() => {
      setDarkTheme(value);
      setLoadingDarkMode(false);
    });
  };

  // Two entries stand for actions and not for screens, so they are picked out by key before the
  // rest goes to navigateWebview: one requests the logout, the other opens the notification
  // settings and logs a failure.
  const open = (entry: ScreenEntry) => {
    if (entry.key === ScreenCodes.login.logoutButton) dispatch(UserActions.logoutRequest());
    else if (entry.key === ScreenCodes.services.notificationsConfig) NotificationSettings.open().catch(serviceErrorLog);
    else navigateWebview(entry, navigation);
  };
  // The dark mode card hangs below the first section, so it is absent when there are no sections,
  // and also when BuildConfig.SDK is set. Section titles serve as React keys and therefore have to
  // differ from each other.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <Header title={t('settings_title')} />
        <View style={styles.person}>
          <Text style={styles.name}>{fullName}</Text>
          <Text style={styles.roles}>{roleTitles}</Text>
        </View>
        {getSettingsSections(availableScreens ?? []).map(({ title, items }, index) => (
          <MenuSection
            key={title}
            title={title}
            items={items}
            onPress={open}
            halfWidth={false}
            showTitleBar={false}
            bottomComponent={
              index === 0 &&
              !BuildConfig.SDK && (
                <SwitchItem
                  item={{ title: t('dark_mode'), isActive: isDark }}
                  onChange={changeDarkMode}
                  style={styles.darkMode}
                />
              )
            }
          />
        ))}
        <View style={styles.footer}>
          <Text style={styles.product}>QUMO SUITE</Text>
          <Text style={styles.product}>{`${capitalize(t('settings_version'))} ${appVersion()}`}</Text>
        </View>
      </ScrollView>
      {loadingDarkMode && <Loading />}
    </ScreenView>
  );
}
