/*
 * One button that adds the person's position to a message or takes it back. The parent owns the
 * position and tells through `isAdded` whether there is one; only the search in progress is
 * remembered here. A press either runs `locate`, which asks the device and hands on the result, or
 * calls `getGeolocation` with nothing.
 */
import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { geolocationDevice } from '../../../core/devicePosition';
import { t } from '../../../core/i18n/Translator';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { MailboxReleaseForm } from '../CommunicationMailboxApi';

interface GeolocationButtonProps {
  /**
   * Decides the text, the closing icon and what a press does.
   */
  isAdded: boolean;
  /** Told where the person is, or nothing when they take that back. */
  getGeolocation: (location?: MailboxReleaseForm['localizacion']) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The spinner is held to `icon_size` both ways, so that the row shifts little when it takes the
 * icon's place.
 */
const getStyles = (theme: Theme) => {
  const { dimensions, fonts } = theme;
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: dimensions.margin_s,
      borderRadius: dimensions.border_radius_regular,
    },
    searching: { width: dimensions.icon_size, height: dimensions.icon_size },
    label: { ...fonts.regular, color: accentColor(theme) },
  });
};

export function GeolocationButton({ isAdded, getGeolocation, style }: GeolocationButtonProps) {
  const { theme } = useTheme();
  const { images } = theme;
  const styles = useStyles(getStyles);
  // While this is set the button has no press handler, so a second press can't start another
  // search.
  const [isSearching, setIsSearching] = useState(false);

  // When the device gives no position, the reason is logged and `getGeolocation` isn't called: the
  // message stays as it was and the person can press again.
  const locate = async () => {
    setIsSearching(true);
    try {
      const { coords } = await geolocationDevice();
      // The form uses the short names `lng` and `lat`, so the device's coordinates are renamed
      // here.
      getGeolocation({ lng: coords.longitude, lat: coords.latitude });
    } catch (reason) {
      console.log('Error: ', reason);
    }
    // Reached after a failure too, because the catch doesn't throw again. Without it the button
    // would stay busy.
    setIsSearching(false);
  };
  return (
    <Touchable
      // Busy instead of disabled, it keeps the focus.
      onPress={isSearching ? undefined : isAdded ? () => getGeolocation() : locate}
      accessibilityState={{ busy: isSearching }}
      style={[styles.row, style]}
      testID="GeolocationButton"
    >
      {isSearching ? (
        <ActivityIndicator
          accessibilityLabel={t('loading')}
          size="small"
          color={accentColor(theme)}
          style={styles.searching}
        />
      ) : (
        <ThemeIcon icon={images.location} />
      )}
      <Text style={styles.label}>
        {t(isAdded ? 'contact_buttons_geolocation_remove' : 'contact_buttons_geolocation_add')}
      </Text>
      {isAdded && <ThemeIcon icon={images.close} small />}
    </Touchable>
  );
}
