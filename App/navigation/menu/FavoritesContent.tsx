/*
 * Shows the menu entries that the person has chosen as cards, or an invitation to choose some when
 * none can be shown. useFavorites joins the stored choice with the loaded menu entries and tells
 * whether some of it couldn't be found, which brings in a MenuMessage. Opening an entry and
 * editing the choice both call close first and navigate afterwards.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import { sameValue } from '../../core/sameValue';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Button } from '../../ui/buttons/Button';
import { FullButton } from '../../ui/buttons/FullButton';
import { MenuMessage } from './MenuMessage';
import { MenuSection } from './MenuSection';

interface FavoritesContentProps {
  /**
   * Has to hide the surrounding sheet; the content doesn't do so itself before it navigates.
   */
  close: () => void;
  navigation: ScreenOpener;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', minHeight: dimensions.margin_xl },
    title: { ...fonts.roboto_bold_18, flex: 1, color: colors.general_1 },
    // The cards bring a margin of their own.
    cards: { paddingTop: dimensions.margin_s, paddingHorizontal: 0, marginHorizontal: -dimensions.margin_s / 2 },
    empty: { alignItems: 'center', gap: dimensions.margin_l, paddingVertical: dimensions.margin_l },
    message: { paddingVertical: dimensions.margin_l },
    emptyText: { ...fonts.mediumRegular, color: colors.general_2, textAlign: 'center' },
  });

/**
 * Keeps the order of the choice, not that of the menu. A choice of 7, 3, 9 with only 3 and 7 in
 * the menu gives the entries 7, 3, and areMissing is true because 2 < 3.
 */
function useFavorites() {
  const chosen = useAppSelector((state) => state.config.favorites);
  const entries = useAppSelector((state) => state.webview.webviewScreensFlat);
  // Each choice is searched for among all entries, so the result is kept until one of the two
  // lists changes. Before the entries have loaded, no choice is found.
  const favorites = useMemo(
    () => chosen.flatMap((favorite) => entries?.find(({ id }) => sameValue(id, favorite)) ?? []),
    [chosen, entries],
  );
  // Nothing chosen means 0 < 0, so areMissing is false and the invitation appears without a
  // message around it.
  return { favorites, areMissing: favorites.length < chosen.length };
}

export function FavoritesContent({ close, navigation }: FavoritesContentProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const openEntry = useOpenEntry(navigation);
  const { favorites, areMissing } = useFavorites();

  const onPressEdit = () => {
    close();
    navigation.navigate(ScreenCodes.services.favoritesConfig);
  };
  // Becomes false once there is a card, and React draws nothing for false, so it can be used below
  // without another check.
  const empty = favorites.length === 0 && (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>{t('favorites_modal_empty')}</Text>
      <FullButton title={t('favorites_modal_add')} onPress={onPressEdit} useSmallStyle />
    </View>
  );
  // The edit button in the head goes with the cards; without cards the invitation's button leads
  // to the same screen. If entries are missing, the message receives the invitation as its
  // children, and its icon shows only when there are no cards.
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title} accessibilityRole="header">
          {t('favorites_modal_title')}
        </Text>
        {favorites.length > 0 && (
          <Button
            icon={images.edit2}
            label={t('favorites_modal_edit')}
            textIconColor={colors.general_2}
            onPress={onPressEdit}
            small
          />
        )}
      </View>
      {favorites.length > 0 && (
        <MenuSection
          items={favorites}
          onPress={(entry) => {
            close();
            openEntry(entry);
          }}
          showTitle={false}
          style={styles.cards}
        />
      )}
      {areMissing ? (
        <MenuMessage showIcon={favorites.length === 0} style={styles.message}>
          {empty}
        </MenuMessage>
      ) : (
        empty
      )}
    </>
  );
}
