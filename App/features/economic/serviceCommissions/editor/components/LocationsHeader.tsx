/*
 * Heads the place screens with the title and the current country, whose name is a link to the list
 * of countries. It reads all it shows from the parameters of the screen it stands on, so it takes
 * no props.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../../core/screenCodes';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import { Header } from '../../../../../ui/headers/Header';
import { useParameters } from '../../../../../ui/hooks/useParameters';
import { TextLink } from '../../../../../ui/texts/TextLink';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    country: { ...fonts.mediumRegular, color: colors.general_2, margin: dimensions.margin_m },
    name: { ...fonts.medium },
  });

/** The country of the place, through which one comes to the other countries. */
export function LocationsHeader() {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const { data, navigationData, webview } = useParameters<'COMMISSIONS_LOCATIONS'>();
  // Going back first removes this screen, so the list of countries takes its place instead of
  // piling up on top of it. The leg end travels along as `travel`, so the next choice still fills
  // the same field.
  const changeCountry = () => {
    navigation.goBack();
    navigation.navigate(ScreenCodes.economic.serviceCommisions.countries, { travel: navigationData, webview });
  };
  return (
    <View>
      <Header title={webview?.title ?? undefined} />
      <Text style={styles.country}>
        {t('filter_screen_country_placeholder')}:{' '}
        <TextLink style={styles.name} onPress={changeCountry}>
          {data.nombre ?? ''}
        </TextLink>
      </Text>
    </View>
  );
}
