import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { currentState } from '../../core/store/storeAccess';
import { useTheme } from '../../core/theme/ThemeProvider';
import { BasicRolesMapping, ExtraRolesMapping } from '../../core/user/roles';
import UserActions from '../../core/user/userSlice';
import { Header } from '../../ui/headers/Header';
import { useLatest } from '../../ui/hooks/useLatest';
import { ActiveInactiveConfig } from './ActiveInactiveConfig';

const NONE: string[] = [];
const sharesOne = (codes: readonly string[], others: readonly string[]) => codes.some((code) => others.includes(code));

/** The person's own role groups, and the profiles that they may switch on beside them. */
export function RolesConfigScreen() {
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const roles = useAppSelector((state) => state.user.roles) ?? NONE;
  const offered = useAppSelector((state) => state.config.appConfig?.login?.extraPublicAccess) ?? {};
  const [extraRoles, setExtraRoles] = useState(() => currentState().user.activeExtraRoles ?? NONE);

  // The menu is built anew for a changed choice, so only once: when the person is done.
  const chosen = useLatest(extraRoles);
  useFocusEffect(
    useCallback(
      () => () => {
        // A session that has ended takes the screen away too; the next person must not get this choice.
        const { isLoggedIn, activeExtraRoles: stored } = currentState().user;
        if (isLoggedIn && chosen.current.join() !== (stored ?? []).join())
          dispatch(UserActions.extraRolesRefreshRequest(chosen.current));
      },
      [dispatch],
    ),
  );

  const profiles = ExtraRolesMapping(theme);
  const offeredCodes = [...roles, ...Object.keys(offered).map((key) => key.toUpperCase())];
  const items = [...BasicRolesMapping(theme), ...profiles].filter((item) => sharesOne(item.roles, offeredCodes));
  return (
    <ActiveInactiveConfig
      itemMapping={items}
      activeItemsKeys={items.filter((item) => sharesOne(item.roles, [...roles, ...extraRoles])).map(({ key }) => key)}
      editItems={(keys) =>
        setExtraRoles(profiles.filter(({ key }) => keys.includes(key)).flatMap((profile) => profile.roles))
      }
      header={<Header title={t('roles_config_title')} />}
      activeLabel={t('roles_config_active')}
      inactiveLabel={t('roles_config_inactive')}
      disableDraggable
    />
  );
}
