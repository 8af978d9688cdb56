/*
 * Opens the catalogue with a search header and, below it, the study levels to choose from. The
 * levels are part of filtersCatalog, which useFiltersCatalog requests when there is none yet, and
 * the header stays in place whatever comes of that request. Pressing a level starts the way
 * through subtypes and plans to the subjects. Content, messages and the loading sign all follow
 * from the connection, the error flag and the levels at hand.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Loading } from '../../../ui/messages/Loading';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useFreshStart } from '../../shared/lists/useFreshStart';
import { useMenuEntry } from '../../shared/menuEntry';
import SubjectsCatalogActions from '../catalogSlice';
import { CatalogHeader } from '../components/CatalogHeader';
import { LevelCards } from '../components/LevelCards';
import { useFiltersCatalog } from '../useFiltersCatalog';
import { useNarrowing } from '../useNarrowing';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    subheader: {
      ...fonts.medium,
      color: colors.general_1,
      textAlign: 'center',
      marginTop: dimensions.margin_m,
      marginHorizontal: dimensions.margin_m,
    },
    guide: {
      gap: dimensions.margin_s,
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_m,
      paddingTop: dimensions.margin_l,
      borderTopWidth: dimensions.border_s,
      borderTopColor: colors.general_3,
    },
    title: { ...fonts.medium, color: colors.general_1, textAlign: 'center' },
    subtitle: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
    page: { paddingBottom: dimensions.margin_m },
  });

/** The beginning of the catalogue: a search, or the way through the study levels. */
export function SubjectsCatalogTypesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Handed on with each level, and from there from screen to screen up to the subject's detail.
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  // Set by ContentOrMessage, but kept here because the loading sign is drawn outside of it.
  const [isWaiting, setIsWaiting] = useState(false);
  const { filtersCatalog, loadingFilters, isLevelsServiceError } = useFiltersCatalog();

  // Called without an argument, the action carries no filters, so choices from an earlier visit
  // don't narrow a new one.
  useFreshStart(() => dispatch(SubjectsCatalogActions.setSubjectsCatalogFilters()));
  // The empty object says that no level has been chosen yet, unlike the list of subjects, which
  // passes nothing.
  useNarrowing({});

  // An empty list stands for options that haven't come as well as for a catalogue without levels;
  // in both cases guide and cards are left out.
  const levels = filtersCatalog?.study_levels ?? [];
  // Levels that were already loaded count as being online, so they stay usable when the connection
  // is lost.
  const isOnline = isConnected || levels.length > 0;
  // Covers the moment before the request has set its loading flag. On a first opening with a
  // connection there are no options and no error, so this is true and the loading sign shows at
  // once. It ends when the options come or the request fails, and without a connection it is
  // false, so that nobody waits in vain.
  const isAwaited = isOnline && !filtersCatalog && !isLevelsServiceError;
  // Loading stands beside the scroll view and not in it, so it doesn't scroll away with the
  // content.
  return (
    <ScreenView>
      <KeyboardScrollView contentContainerStyle={styles.page}>
        <CatalogHeader isFirst>
          <Text style={styles.subheader} accessibilityRole="header">
            {t('subjects_catalog_type_subheader')}
          </Text>
        </CatalogHeader>
        <ContentOrMessage
          isOnline={isOnline}
          setIsWaiting={setIsWaiting}
          isLoading={isAwaited || loadingFilters}
          isServiceError={isLevelsServiceError}
        >
          {levels.length > 0 && (
            <>
              <View style={styles.guide}>
                <Text style={styles.title} accessibilityRole="header">
                  {t('subjects_catalog_type_title')}
                </Text>
                <Text style={styles.subtitle}>{t('subjects_catalog_type_subtitle')}</Text>
              </View>
              <LevelCards
                levels={levels}
                onPress={(type) => navigation.navigate(ScreenCodes.academic.catalog.subtypes, { type, webview })}
              />
            </>
          )}
        </ContentOrMessage>
      </KeyboardScrollView>
      {(isAwaited || isWaiting) && <Loading />}
    </ScreenView>
  );
}
