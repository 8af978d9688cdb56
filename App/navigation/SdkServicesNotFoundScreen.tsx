import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { t } from '../core/i18n/Translator';
import { ScreenCodes } from '../core/screenCodes';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { BuildConfig } from '../platform/BuildConfig';
import { Button } from '../ui/buttons/Button';
import { Header } from '../ui/headers/Header';
import { ScreenView } from '../ui/screens/ScreenView';
import { MenuSdkHeader } from './menu/MenuSdkHeader';

const ILLUSTRATION_SIZE = 0.75;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: dimensions.margin_m },
    title: { ...fonts.titiliumweb_bold_26, color: colors.general_1, textAlign: 'center' },
    reminder: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center', marginTop: dimensions.margin_m },
    button: { alignSelf: 'center', marginTop: dimensions.margin_l },
  });

/** What the host app's user sees when the area that was asked for holds no services. */
export function SdkServicesNotFoundScreen() {
  const navigation = useNavigation();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { width } = useWindowDimensions();
  const size = width * ILLUSTRATION_SIZE;
  return (
    <ScreenView>
      {BuildConfig.SDK ? <MenuSdkHeader navigation={navigation} /> : <Header goBack={() => navigation.goBack()} />}
      <View style={styles.content}>
        <images.illustrations.sdkServicesNotFound width={size} height={size} fill={colors.primary} />
        <Text style={styles.title} accessibilityRole="header">
          {t('sdk_services_not_found_content')}
        </Text>
        <Text style={styles.reminder}>{t('sdk_services_not_fount_reminder')}</Text>
        <Button
          label={t('sdk_services_not_fount_other_areas')}
          onPress={() => navigation.navigate(ScreenCodes.core.menu)}
          style={styles.button}
        />
      </View>
    </ScreenView>
  );
}
