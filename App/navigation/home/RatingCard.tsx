/*
 * Shows a small card with one button to rate the app and one to close the card, as long as the
 * store's flag and the configuration allow it. Both buttons end in the same dismissRating action,
 * and the card keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { hasStorePage, openStore } from '../../core/appShop';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { Button } from '../../ui/buttons/Button';
import { Card } from '../../ui/cards/Card';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_l },
    content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  });

/** Asks now and then for a rating of the app, until the person has rated it or closed the card. */
export function RatingCard() {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const isShown = useAppSelector((state) => state.user.showRatingCard);
  const appConfig = useAppSelector((state) => state.config.appConfig);
  // Has to stay below the hooks, which React expects in the same number on each render. It also
  // narrows appConfig, so rate can use it without a check.
  if (!isShown || !appConfig || !hasStorePage(appConfig)) return null;

  const dismiss = () => dispatch(UserActions.dismissRating());
  // Opening the store counts as an answer: the card is dismissed whether or not a rating follows.
  const rate = () => {
    openStore(appConfig);
    dismiss();
  };
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="ratingCard">
      <Button icon={images.star} label={t('menu_rate')} onPress={rate} />
      <Button icon={images.close} accessibityText={t('close')} onPress={dismiss} small />
    </Card>
  );
}
