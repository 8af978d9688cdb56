import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/buttons/Button';
import { useParameters } from '../../ui/hooks/useParameters';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';
import { BackgroundContainer } from '../../ui/screens/BackgroundContainer';
import { ScreenView } from '../../ui/screens/ScreenView';
import { confirmationText } from './confirmationText';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', marginTop: dimensions.size_100, paddingHorizontal: dimensions.margin_l },
    title: {
      ...fonts.roboto_bold_24,
      color: colors.general_1,
      textAlign: 'center',
      marginVertical: dimensions.margin_l,
    },
    description: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
    button: {
      backgroundColor: colors.secondary,
      borderRadius: dimensions.border_radius_regular,
      height: dimensions.margin_xxl,
      paddingHorizontal: dimensions.margin_xxxl,
      marginTop: dimensions.margin_xl,
    },
    buttonLabel: fonts.roboto_bold_14,
  });

export function DKWelcomeRegisterUserScreen() {
  const navigation = useNavigation();
  const params = useParameters<'LOGIN_DK_WELCOME_REGISTER'>();
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);

  return (
    <BackgroundContainer inverted>
      <ScreenView fullScreen>
        <View style={styles.content}>
          <ThemeIcon
            icon={images.smile}
            size={dimensions.size_64}
            color={colors.general_2}
            strokeWidth={dimensions.icons_stroke_width_xlarge}
          />
          <Text style={styles.title} accessibilityRole="header">
            {t('login_introduction_welcome_register_dk')}
          </Text>
          <Text style={styles.description}>{confirmationText(params?.email)}</Text>
          <Button
            label={t('modal_ok')}
            textIconColor={readableColor(colors.white, colors.secondary)}
            style={styles.button}
            labelStyle={styles.buttonLabel}
            onPress={() => navigation.goBack()}
          />
        </View>
      </ScreenView>
    </BackgroundContainer>
  );
}
