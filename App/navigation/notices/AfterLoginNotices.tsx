/*
 * Requests the signed-in notices on mount unless the store already holds some, and hands them to a
 * NoticeModal once they arrive. The modal is shown while both the local flag and the navigation
 * state agree, the latter meaning that the first tab is in front. A press is turned into a
 * navigation by the key of the notice, and hiding the modal empties the store entry, after which
 * nothing is rendered.
 */
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { navigateWebview, type ScreenOpener } from '../../core/menu/navigateWebview';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { getAvailableScreens } from '../../core/user/availableScreens';
import UserActions from '../../core/user/userSlice';
import { NoticeModal } from './NoticeModal';

/** Asks once for the notices that the university has for people who are signed in, and shows them. */
export function AfterLoginNotices({ navigation, firstTab }: { navigation: ScreenOpener; firstTab?: string }) {
  const dispatch = useAppDispatch();
  const { afterNotice, roles } = useSlice('user', 'afterNotice', 'roles');
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  const [isVisible, setIsVisible] = useState(false);
  // Late notices don't cover what the person has opened meanwhile.
  const isOnFirstTab = useNavigationState(({ routes, index }) => {
    // A nested navigator has no state until it has rendered, and that counts as being on the first
    // tab. A partial state may lack its index, which is read as 0.
    const tabs = routes[index]?.state;
    return index === 0 && (!tabs || tabs.routes[tabs.index ?? 0]?.name === firstTab);
  });

  useEffect(() => {
    if (!afterNotice) dispatch(UserActions.checkNoticeRequest());
  }, []);
  useEffect(() => {
    if (afterNotice) setIsVisible(true);
  }, [afterNotice]);

  const noticeNavigate = (index: number) => {
    const key = afterNotice?.[index]?.text_clave;
    if (!key) return;
    const [availableScreens] = getAvailableScreens(roles, appConfig?.enabled, appConfig);
    const entry = webviewScreensFlat?.find((candidate) => candidate.key === key);
    // A webview entry with this key comes before one of the app's own screens. A key found in
    // neither place is handed on as undefined.
    navigateWebview(entry ?? { key: availableScreens.includes(key) ? key : undefined }, navigation);
  };

  // Seen notices must not open again when the tabs are built anew.
  const forget = () => {
    setIsVisible(false);
    dispatch(UserActions.checkNoticeSuccess(null, null));
  };

  if (!afterNotice) return null;
  return (
    <NoticeModal
      isVisible={isVisible && isOnFirstTab}
      notice={afterNotice}
      showButtonClose
      onModalHide={forget}
      onPress={noticeNavigate}
    />
  );
}
