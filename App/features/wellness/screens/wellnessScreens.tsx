/*
 * These five screens hold no logic of their own: each hands a shared screen a selector into the
 * store and the action creator that asks for its data. The three lists also say how one row is
 * drawn. The selectors translate each slice's field names into the ones that the shared screens
 * read, so a field renamed in wellnessSlices.ts has to be followed here.
 */
import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { DownloadCard } from '../../../ui/cards/DownloadCard';
import { parseMapData } from '../../shared/directory/CmsContact';
import { ContactCard } from '../../shared/directory/ContactCard';
import { DirectoryScreen } from '../../shared/directory/DirectoryScreen';
import { PublishedPage } from '../../shared/pages/PublishedPage';
import { SocialCard } from '../../shared/social/SocialCard';
import { WellnessActions } from '../wellnessSlices';

/**
 * The fields are picked one by one because this slice also holds the two published pages; a rest
 * spread as in the lists below would hand over their state too.
 */
export const WellnessDirectoryScreen = () => (
  <DirectoryScreen
    select={({ wellness: { contacts, loading, isServiceError, hasMorePages, storedPage } }) => ({
      newPage: contacts,
      loading,
      isServiceError,
      hasMorePages,
      storedPage,
    })}
    request={WellnessActions.contactsWellnessRequest}
    renderItem={(contact) => <ContactCard data={contact} mapData={parseMapData(contact)} />}
  />
);

/**
 * All fields but `files` go on under their own names. A null title becomes undefined, while an
 * empty one stays as it is.
 */
export function MediaFilesScreen() {
  const { card } = useStyles(DirectoryListStyles);
  return (
    <DirectoryScreen
      select={({ wellnessFiles: { files, ...list } }) => ({ ...list, newPage: files })}
      request={WellnessActions.mediaWellnessRequest}
      renderItem={({ title, description, file, link }) => (
        <DownloadCard title={title ?? undefined} subtitle={description} file={file} link={link} style={card} />
      )}
    />
  );
}

/**
 * In the pattern the outer `voluntary` is the slice and the inner one its list.
 */
export function VoluntaryScreen() {
  const { card } = useStyles(DirectoryListStyles);
  return (
    <DirectoryScreen
      select={({ voluntary: { voluntary, ...list } }) => ({ ...list, newPage: voluntary })}
      request={WellnessActions.voluntaryWellnessRequest}
      renderItem={(association) => <SocialCard data={association} style={card} />}
    />
  );
}

/**
 * Its loading and error flags are apart from those of the contacts and of the bullying page,
 * though all three share a slice.
 */
export const SustainabilityScreen = () => (
  <PublishedPage
    select={({ wellness }) => ({
      page: wellness.sustainability,
      loading: wellness.loadingSustainability,
      isServiceError: wellness.isSustainabilityServiceError,
    })}
    request={WellnessActions.sustainabilityWellnessRequest}
  />
);

export const BullyingScreen = () => (
  <PublishedPage
    select={({ wellness }) => ({
      page: wellness.bullying,
      loading: wellness.loadingBullying,
      isServiceError: wellness.isBullyingServiceError,
    })}
    request={WellnessActions.bullyingWellnessRequest}
  />
);
