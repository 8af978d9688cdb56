/*
 * Lists the entries of the menu area held in the menuDetail slice and narrows them while the
 * person types. The header reports the search text, this screen keeps it, and searchEntries turns
 * it into the cards to draw. Leaving the screen or switching to another area ends the search. As
 * the first screen of an SDK build it gets a header without search and a MenuMessage, and an
 * institutional area is drawn inside a coloured frame.
 */
import { useFocusEffect, useNavigation, useNavigationState } from '@react-navigation/native';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { universityName } from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BuildConfig } from '../../platform/BuildConfig';
import { FullButton } from '../../ui/buttons/FullButton';
import { Header, type HeaderHandle } from '../../ui/headers/Header';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useScreenWidth } from '../../ui/hooks/useScreenWidth';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { ScreenView } from '../../ui/screens/ScreenView';
import { curveHeight } from './CurveShape';
import { MenuMessage } from './MenuMessage';
import { MenuSdkHeader } from './MenuSdkHeader';
import { MenuSection } from './MenuSection';
import { searchEntries } from './searchMenu';

/**
 * Used both to look up whether the screen is available and as the key of the entry that the button
 * opens.
 */
const UNIVERSITY = ScreenCodes.services.university;

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions.margin_l },
    block: { backgroundColor: colors.primary, paddingBottom: dimensions.margin_m },
    university: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    curve: { backgroundColor: colors.primary, overflow: 'hidden' },
    turned: { transform: [{ rotate: '180deg' }] },
    message: { marginTop: dimensions.margin_xl },
    logo: { alignItems: 'center', marginTop: dimensions.margin_xl },
  });

/** The institution's colours around its own area: a block that ends in a curve, and the logo. */
function InstitutionalFrame({ children }: { children: ReactNode }) {
  // The curve is the same drawing as in CurveShape, but turned upside down and filled with the
  // page's background over a strip of the block's colour.
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The curve is an eighteenth as high as it is wide: a width of 400 gives about 22.2, so the
  // strip is cut to 22 and hides the rest.
  const width = useScreenWidth();
  return (
    <>
      <View style={styles.block}>{children}</View>
      {/* Cut to whole pixels, or a line of the block's colour shows under the curve. */}
      <View style={[styles.curve, { height: Math.floor(curveHeight(width)) }]}>
        <images.universityMenuCurve
          width={width}
          height={curveHeight(width)}
          fill={colors.general_background}
          style={styles.turned}
        />
      </View>
      <View style={styles.logo}>
        <images.universityFooterLogo />
      </View>
    </>
  );
}

/** All entries of one area of the menu, the important ones first. */
export function MenuDetailScreen() {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // A single step in the history means that nothing was opened before. A state without a history
  // compares as false and leads to the ordinary header.
  const isFirstScreen = useNavigationState((state) => state.history?.length === 1);
  const { section, isInstitutional } = useSlice('menuDetail', 'section', 'isInstitutional');
  const hasUniversity = useAppSelector((state) => state.user.availableScreens?.includes(UNIVERSITY));
  const university = useAppSelector((state) => universityName(state.config.appConfig));
  const openEntry = useOpenEntry(navigation);
  const header = useRef<HeaderHandle>(null);
  const [search, setSearch] = useState('');
  // Copies both lists into a new array, so the slice's own lists stay untouched. Without a section
  // there are no entries.
  const entries = useMemo(() => (section ? [...section.menuItems, ...section.lowPriorityItems] : []), [section]);

  // The search lives in two places, the header's field and the text here. Both are cleared
  // together, or the list would stay filtered by a text that no longer shows. With the SDK header
  // the ref is null and just the text is reset.
  const stopSearching = useCallback(() => {
    header.current?.cancelSearch();
    setSearch('');
  }, []);
  // Does nothing on focus; stopSearching is returned as the cleanup, which runs when the screen
  // loses focus or unmounts. The useCallback is essential: a new function at each render would run
  // the cleanup again, and each typed letter would wipe the search.
  useFocusEffect(useCallback(() => stopSearching, []));
  // Covers a change of area while the screen keeps its focus, which the cleanup above doesn't
  // notice.
  useOnChange(section, stopSearching);

  const isStart = BuildConfig.SDK && isFirstScreen;
  // Filters the full list anew at each render, so entries come back when the text gets shorter.
  const found = searchEntries(entries, search);
  const cards = <MenuSection items={found} onPress={openEntry} showTitle={false} isInstitutional={isInstitutional} />;
  // A tap on a card works while the keyboard is up thanks to keyboardShouldPersistTaps; by default
  // the first tap would merely close the keyboard. The menu_empty message needs a search text as
  // well as no result, so an area without entries doesn't show it by itself.
  return (
    <ScreenView>
      {isStart ? (
        <MenuSdkHeader navigation={navigation} title={section?.name} />
      ) : (
        <Header
          ref={header}
          title={section?.name}
          useSearch
          onSearch={(text = '') => setSearch(text)}
          onStopSearching={() => setSearch('')}
        />
      )}
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {isStart && <MenuMessage showIcon={entries.length === 0} style={styles.message} />}
        {isInstitutional ? (
          <InstitutionalFrame>
            {hasUniversity && (
              <FullButton
                useTransparentStyle
                title={t('menu_about_university', { university })}
                onPress={() => openEntry({ key: UNIVERSITY })}
                style={styles.university}
              />
            )}
            {cards}
          </InstitutionalFrame>
        ) : (
          cards
        )}
        {!!search && found.length === 0 && <ErrorMessage title={t('menu_empty')} style={styles.message} />}
      </ScrollView>
    </ScreenView>
  );
}
