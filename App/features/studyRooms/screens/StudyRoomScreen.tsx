/*
 * Lists the reading rooms with a search by name, a row of city tags and the favourite room in
 * front. Rooms, favourite and libraries come from the studyRoom slice, while the search text, the
 * chosen city and the unfolded cards are local state and go with the screen. The rooms pass
 * through useWholeList, are filtered and ordered here, and are then drawn by PublishedList.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import { ServiceHeader } from '../../shared/menuEntry';
import { toTags } from '../../shared/toTags';
import { useFresh } from '../../shared/useFresh';
import { StudyRoomCard } from '../components/StudyRoomCard';
import { filterData, orderDataByFavorite } from '../rooms';
import { StudyRoomActions } from '../studyRoomSlice';

/**
 * Serves both as the id of the first tag and as the city that filterData receives when no other is
 * chosen.
 */
const ALL = '';

/** How full the reading rooms are now. */
export function StudyRoomScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(DirectoryListStyles);
  const { studyRoom, favorite, fullLibraries, ...progress } = useSlice(
    'studyRoom',
    'studyRoom',
    'favorite',
    'fullLibraries',
    'loading',
    'isServiceError',
  );
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState(ALL);
  // Holds room codes and not positions, so the right cards stay unfolded when a filter or a new
  // favourite changes the order. Several can be open at once.
  const [opened, setOpened] = useState<readonly string[]>([]);
  // The Set drops repeats, so three rooms in two cities give two tags. Before the rooms arrive the
  // optional chain gives undefined, from which Set makes an empty collection.
  const cities = toTags([...new Set(studyRoom?.map(({ city }) => city))]);
  // The choice counts as long as some room still has that city. If a new answer lacks it, the
  // filter falls back to ALL; chosen itself is kept, so the city applies again when it returns.
  const city = cities.some(({ tid }) => tid === chosen) ? chosen : ALL;

  // newPage is taken out under another name so that the filtered and ordered rooms can be passed
  // to PublishedList in its place.
  const { newPage: rooms, ...list } = useWholeList(
    // Each look at other rooms brings the numbers of the moment.
    { search, chosen },
    () => dispatch(StudyRoomActions.studyRoomRequest()),
    { ...progress, newPage: studyRoom, isLive: true },
  );
  // The libraries are asked for apart from the rooms. Until they arrive no room finds its library,
  // and the cards are drawn without a link.
  useFresh(!!fullLibraries.newPage, () => dispatch(StudyRoomActions.fullLibrariesRequest()));

  return (
    <PublishedList
      {...list}
      newPage={orderDataByFavorite(filterData(rooms, search, city), favorite)}
      header={
        <View style={styles.headerContainer}>
          <View style={styles.header}>
            <ServiceHeader />
          </View>
          <ShadowSearchBar
            placeHolder={t('study_rooms_search_placeholder')}
            onEndEditing={(text = '') => setSearch(text)}
            style={styles.searchBar}
          />
          {cities.length > 0 && (
            <View style={styles.tags}>
              <BasicTags
                tags={[{ tid: ALL, name: t('study_rooms_tag_all') }, ...cities]}
                activeTags={[city]}
                onPressTag={([pressed = ALL]) => setChosen(pressed)}
                allowMultipleSelection={false}
                allowDeselectAll={false}
                accesibilityLabel={t('place')}
              />
            </View>
          )}
        </View>
      }
      renderItem={(room) => (
        <StudyRoomCard
          item={room}
          isFavorite={room.code === favorite}
          isOpen={opened.includes(room.code)}
          library={fullLibraries.newPage?.find(({ code }) => code === room.code)}
          onPressFavorite={() => dispatch(StudyRoomActions.addFavoriteStudyRoomRequest(room))}
          onToggle={() =>
            setOpened(opened.includes(room.code) ? opened.filter((code) => code !== room.code) : [...opened, room.code])
          }
          style={styles.card}
        />
      )}
      emptyMessage={search ? <SearchErrorMessage search={search} /> : <ErrorMessage />}
      paddingBottom={styles.paddingBottomScreen}
    />
  );
}
