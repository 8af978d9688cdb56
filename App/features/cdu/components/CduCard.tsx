/*
 * Gathers what the vendor's card needs, from the theme, the configuration and the user, and hands
 * it over as one object. The surrounding area is measured first, and the card is drawn with the
 * size that comes back. Where the vendor's view can't be used, the service error message is its
 * replacement.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { cduUniversityLogo } from '../../../Assets/cduUniversityLogo';
import { parseUrl } from '../../../core/DateUtils';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { BuildConfig } from '../../../platform/BuildConfig';
import { VendorCard } from '../../../platform/vendorCard';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { useNativeUserId } from '../useNativeUserId';

const styles = StyleSheet.create({ area: { flex: 1 } });

/** Where the card's own link leads: the university's page about it, or the app's. */
function useInformationUrl(): string {
  const link = useAppSelector(({ config }) => config.appConfig?.cdu?.cduInfo);
  // Read before the first return, because hooks must run in the same order on each render.
  const hasScreen = useAppSelector(({ user }) => user.availableScreens?.includes(ScreenCodes.services.universityCard));
  if (link) return parseUrl(String(link));
  // The app's own page is offered just to those who have its screen; for others, or before the
  // screens are known, the address is empty.
  if (!hasScreen) return '';
  const { APP_DOMAIN } = BuildConfig;
  return Platform.OS === 'ios' ? `${APP_DOMAIN}://universitycard` : `https://${APP_DOMAIN}/universitycard`;
}

/** The digital card, which the card vendor's view draws. It is light in dark mode too. */
export function CduCard({ tokens }: { tokens: readonly unknown[] }) {
  // Without a separate light theme the current one serves.
  const { theme, lightTheme = theme } = useTheme();
  const { colors } = lightTheme;
  const userId = useNativeUserId();
  const moreInfoUrl = useInformationUrl();
  const urlBackend = useAppSelector(({ config }) => String(config.appConfig?.cdu?.cduBackend ?? ''));
  // Undefined until the first layout, which keeps the card out of the tree until there are real
  // numbers for its width and height. A later layout gives it the new size.
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size && (
        <VendorCard
          width={size.width}
          height={size.height}
          card={{
            primaryColor: colors.primary,
            secondaryColor: colors.secondary,
            terciaryColor: colors.terciary,
            general1Color: colors.general_1,
            general2Color: colors.general_2,
            general3Color: colors.general_3,
            whiteColor: colors.white,
            statusGreenColor: colors.status_green,
            colorBackground: colors.general_background,
            universityLogo: cduUniversityLogo,
            urlBackend,
            moreInfoUrl,
            tokens,
            userId,
          }}
          replacement={<ServiceErrorMessage />}
        />
      )}
    </View>
  );
}
