/*
 * Greets the person by name with the picture and text of one kind of celebration. The kind arrives
 * as `keyType` from BirthdaySelectScreen and is looked up in the list that screen was drawn from,
 * while the name comes from the user state. The round button and the cross of GreetingPage both
 * lead home.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { CircularButton } from '../../ui/buttons/CircularButton';
import { useParameters } from '../../ui/hooks/useParameters';
import { GreetingPage, useGoHome } from './GreetingPage';
import { getCelebrationsTypeMapping } from './getCelebrationsTypeMapping';

/**
 * `picture` takes the height that is left over, which pushes the button to the bottom on a tall
 * screen. It can do so because the scroll content of GreetingPage grows to the full height.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    text: { ...fonts.large, color: colors.general_1, textAlign: 'center', marginHorizontal: dimensions.margin_l },
    picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: dimensions.margin_m },
    home: { alignItems: 'center', gap: dimensions.margin_m, marginTop: dimensions.margin_xl },
  });

export function BirthdayScreen() {
  const { keyType } = useParameters<'BIRTHDAY_USER'>() ?? {};
  const { theme } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  // Without a name the placeholder becomes an empty text, and the trim removes a blank left at
  // either end of the title.
  const name = useAppSelector((state) => state.user.name);
  const goHome = useGoHome();
  // 'SEA', for example, finds the beach picture and the sea description. With a missing or unknown
  // key there is no match: picture and description stay out, but the title and the way home
  // remain.
  const kind = getCelebrationsTypeMapping(theme).find(({ tid }) => tid === keyType);
  return (
    <GreetingPage
      title={t('birthday_user_title')
        .replace('[USER]', name ?? '')
        .trim()}
    >
      <Text style={styles.text}>{t('birthday_user_subtitle')}</Text>
      <View style={styles.picture}>
        {kind && (
          <kind.illustration width={dimensions.image_xxxl} height={dimensions.image_xxxl} fill={colors.primary} />
        )}
      </View>
      {/* Blanks beside the break would push the centred lines aside. */}
      <Text style={styles.text}>{kind?.description.replace(/ *\n */, '\n')}</Text>
      <View style={styles.home}>
        <Text style={styles.text}>{t('birthday_button')}</Text>
        <CircularButton icon={images.arrowRight} accessibilityText={t('birthday_button')} onPress={goHome} />
      </View>
    </GreetingPage>
  );
}
