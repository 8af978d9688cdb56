/*
 * Shows a paged, searchable list of the workplaces in one status, with action buttons on each
 * card. Status, type and search text together form the question that usePagedRequest turns into
 * `spacesRequest` actions, and the pages come back through the slice. Actions on a card run
 * through useSpaceAction; when the slice's `changeCount` moves afterwards, the list is brought up
 * to date.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { BasicTags } from '../../../ui/chips/BasicTags';
import type { TagKey } from '../../../ui/chips/tagItem';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { OccupancyPercentBar } from '../components/OccupancyPercentBar';
import { SpaceCard } from '../components/SpaceCard';
import SpacesUseActions from '../spacesUseSlice';
import { OCCUPIED } from '../spaceTables';
import { useSpaceAction } from '../useSpaceAction';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    header: { marginBottom: dimensions.margin_m },
    search: { marginVertical: dimensions.margin_m },
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    button: { margin: dimensions.margin_m },
  });

/** The workplaces of one status. */
export function SpaceTypesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // `statusId` and `title` are what StatusCircles sends along. `webview` is not used here, just
  // handed on to the select screen.
  const { statusId, title, webview } = useParameters<'SPACE_TYPES'>();
  const { spaces, typesSpace, spacesOccupancy, changeCount } = useSlice(
    'spacesUse',
    'spaces',
    'typesSpace',
    'spacesOccupancy',
    'changeCount',
  );
  const counts = useLastKnown(spacesOccupancy.newPage);
  // Splits the screen into two forms. The occupied list has the percentage bar, but no type tags
  // and no button for another workplace; the other lists have the tags and the button instead of
  // the bar.
  const isOccupied = statusId === OCCUPIED;
  // Null means all types. It is also the `tid` of the first tag, so that tag is the active one at
  // the start.
  const [spaceType, setSpaceType] = useState<TagKey>(null);
  // No search is undefined, not an empty string. The search bar's handler turns an emptied field
  // back into undefined, so clearing it restores the same question as at the start.
  const [search, setSearch] = useState<string>();
  // `pages` is spread into the list below, but its `isLoading` is then overridden so that a
  // running action shows as loading too.
  const pages = usePagedRequest(
    { statusId, spaceType, search },
    (question, page) => dispatch(SpacesUseActions.spacesRequest(question, page)),
    spaces,
  );
  const action = useSpaceAction();

  // The types serve the tags alone, so they are not requested for the occupied list. Once a filled
  // list is in the slice, coming back to the screen does not ask for it again.
  useOnlineFocus(() => {
    if (!isOccupied && !typesSpace.newPage?.length) dispatch(SpacesUseActions.typesSpaceRequest());
  });
  // With all types shown the question stays the same, so the reload has to be asked for. With a
  // type chosen, going back to null changes the question itself, and `reload` is left out. The
  // search text is kept in both cases. For the occupied list the counts behind the percentage bar
  // are requested again as well.
  useOnChange(changeCount, () => {
    if (isOccupied) dispatch(SpacesUseActions.spacesOccupancyRequest());
    if (spaceType === null) pages.reload();
    else setSpaceType(null);
  });

  // Drops entries that lack an id or a name, since a tag needs both. Three types of which one has
  // no name give two tags, plus the one for all types that is put in front.
  const types = (typesSpace.newPage ?? []).flatMap(({ id_tipo_espacio: tid, nombre_tipo_espacio: name }) =>
    tid && name ? [{ tid, name }] : [],
  );
  return (
    <PublishedList
      {...pages}
      isLoading={pages.isLoading || action.isRunning}
      header={
        <>
          <Header title={title} style={styles.header} />
          {isOccupied && counts && <OccupancyPercentBar counts={counts} />}
          {!isOccupied && !typesSpace.isServiceError && (
            <BasicTags
              tags={[{ tid: null, name: t('degrees_all_types') }, ...types]}
              activeTags={[spaceType]}
              onPressTag={([chosen = null]) => setSpaceType(chosen)}
              allowMultipleSelection={false}
              allowDeselectAll={false}
              accesibilityLabel={t('space')}
            />
          )}
          <ShadowSearchBar
            placeHolder={t('study_rooms_search_placeholder')}
            searchText={search}
            onEndEditing={(text) => setSearch(text || undefined)}
            style={styles.search}
          />
        </>
      }
      renderItem={({ espacio }) =>
        espacio && <SpaceCard data={espacio} selectAction={action.selectAction} style={styles.card} />
      }
      emptyMessage={<ErrorMessage title={t('spaces_empty')} />}
      paddingBottom={isOccupied ? dimensions.margin_m : dimensions.margin_xxxl + dimensions.margin_xl}
    >
      {!isOccupied && (
        <FullButton
          title={t('use_new_space_button')}
          onPress={() => navigation.navigate(ScreenCodes.services.spacesUse.select, { webview })}
          floatingBottom
          style={styles.button}
        />
      )}
    </PublishedList>
  );
}
