/*
 * Offers the kinds of celebration as a grid of pictures. A press hands only the `tid` to the
 * greeting screen, which finds picture and text again in the same list. Each `tid` therefore has
 * to be unique, also because it serves as the key of its cell.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { GreetingPage } from './GreetingPage';
import { getCelebrationsTypeMapping } from './getCelebrationsTypeMapping';

/**
 * Two cells of 50% fill a row, so the six kinds make three rows. Border and padding count within
 * that width, but a margin would come on top and leave room for one cell in a row. The title's
 * colour is worked out with `colors.base`, the background of the cell, so the two belong together.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap' },
    cell: {
      width: '50%',
      alignItems: 'center',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      borderWidth: dimensions.border_s,
      borderColor: colors.general_3,
      backgroundColor: colors.base,
    },
    title: { ...fonts.mediumBold, color: readableColor(colors.terciary, colors.base), textAlign: 'center' },
  });

export function BirthdaySelectScreen() {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const { colors, dimensions } = theme;
  const styles = useStyles(getStyles);
  // `illustration` gets a capital letter because JSX takes a plain lower-case tag for a built-in
  // element.
  return (
    <GreetingPage title={t('birthday_title')}>
      <View style={styles.grid}>
        {getCelebrationsTypeMapping(theme).map(({ tid, title, illustration: Illustration }) => (
          <Touchable
            key={tid}
            style={styles.cell}
            onPress={() => navigation.navigate(ScreenCodes.services.birthday.user, { keyType: tid })}
          >
            <Illustration width={dimensions.card_xxs} height={dimensions.card_xxs} fill={colors.primary} />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </GreetingPage>
  );
}
