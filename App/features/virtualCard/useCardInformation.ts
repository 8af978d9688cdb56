import { useNavigation } from '@react-navigation/native';
import { parseUrl } from '../../core/DateUtils';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { openOutside } from '../../ui/openOutside';

const { universityCard } = ScreenCodes.services;

/** Opens what the university tells about its card: a page of its own, or a screen of the app. Nothing where it has neither. */
export function useCardInformation(): (() => void) | undefined {
  const navigation = useNavigation();
  const isAvailable = useAppSelector(({ user }) => user.availableScreens?.includes(universityCard));
  const link = useAppSelector(({ config }) => config.appConfig?.cdu?.cduInfo);
  const webview = useAppSelector((state) =>
    state.webview.webviewScreensFlat?.find(({ key }) => key === universityCard),
  );
  if (!isAvailable) return undefined;
  return () => (link ? openOutside(parseUrl(String(link))) : navigation.navigate(universityCard, { webview }));
}
