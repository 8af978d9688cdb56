/*
 * Fetches an attendance token and passes it, with colours, addresses and the user's id, to the
 * vendor's native attendance. If that opens, the screen goes back; if not, it stays and shows a
 * message. The token comes through the assistance slice, so its arrival there is what sets off the
 * launch.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { checkGoBack } from '../../../core/menu/checkGoBack';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { launchAttendance } from '../../../platform/vendorAttendance';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { AssistanceActions } from '../cduSlices';
import { useNativeUserId } from '../useNativeUserId';

/** Opens the card vendor's attendance and leaves; it stays only to tell that there is none. */
export function AssistanceScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { theme, isDark } = useTheme();
  const userId = useNativeUserId();
  const attendance = useAppSelector(({ config }) => config.appConfig?.attendance);
  const { token, loading } = useSlice('assistance', 'token', 'loading');
  // Set when the launch reports that nothing opened; until then a token in hand counts as still
  // loading.
  const [isMissing, setIsMissing] = useState(false);
  const connection = useDetailRequest('', {
    isHere: !!token,
    request: () => dispatch(AssistanceActions.tokenRequest()),
  });

  // Token and focus alone set off the launch, so a change of theme or configuration doesn't open
  // the attendance a second time.
  useEffect(() => {
    // A token that arrives while another screen is in front waits: the effect runs again when the
    // focus returns.
    if (!token || !isFocused) return;
    const isOpen = launchAttendance({
      colors: theme.colors,
      isDark,
      urlAuth: String(attendance?.urlAuth ?? ''),
      urlBackend: String(attendance?.urlBackend ?? ''),
      token,
      userId,
      language: getCurrentLanguage(),
    });
    if (isOpen) checkGoBack(navigation, navigation.getState());
    else setIsMissing(true);
  }, [token, isFocused]);

  // The spinner follows this value, while the message is also held back between the token's
  // arrival and the launch, or it would flash just before the screen leaves.
  const isBusy = loading || connection.isWaiting;
  return (
    <ScreenView fullScreen testID="AssistanceScreen">
      <ServiceHeader />
      <ContentOrMessage {...connection} isLoading={isBusy || (!!token && !isMissing)} isServiceError>
        {null}
      </ContentOrMessage>
      {isBusy && <Loading />}
    </ScreenView>
  );
}
