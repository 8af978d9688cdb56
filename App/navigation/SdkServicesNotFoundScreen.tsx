/*
 * Shows a picture with two texts and a button that leads to the menu, so the person can pick
 * another area. The build decides on the header: with `BuildConfig.SDK` it is the menu's own one,
 * which gets the whole navigation object, otherwise a plain one that gets just a function to step
 * back.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../core/i18n/Translator';
import { ScreenCodes } from '../core/screenCodes';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { BuildConfig } from '../platform/BuildConfig';
import { Button } from '../ui/buttons/Button';
import { Header } from '../ui/headers/Header';
import { PictureMessage } from '../ui/messages/PictureMessage';
import { ScreenView } from '../ui/screens/ScreenView';
import { MenuSdkHeader } from './menu/MenuSdkHeader';

/**
 * `flex: 1` gives the message all the height below the header. Without `alignSelf` the button
 * could be stretched to the width of its parent.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { flex: 1, padding: dimensions.margin_m },
    button: { alignSelf: 'center' },
  });

/** What the host app's user sees when the area that was asked for holds no services. */
export function SdkServicesNotFoundScreen() {
  const navigation = useNavigation();
  // The picture is read from the current theme, so it changes along with it.
  const { illustrations } = useTheme().theme.images;
  const styles = useStyles(getStyles);
  return (
    <ScreenView>
      {BuildConfig.SDK ? <MenuSdkHeader navigation={navigation} /> : <Header goBack={() => navigation.goBack()} />}
      <View style={styles.content}>
        <PictureMessage
          picture={illustrations.sdkServicesNotFound}
          title={t('sdk_services_not_found_content')}
          text={t('sdk_services_not_fount_reminder')}
        >
          <Button
            label={t('sdk_services_not_fount_other_areas')}
            onPress={() => navigation.navigate(ScreenCodes.core.menu)}
            style={styles.button}
          />
        </PictureMessage>
      </View>
    </ScreenView>
  );
}
