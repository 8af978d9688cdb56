import { useStyles } from '../../../core/theme/useStyles';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { DownloadCard } from '../../../ui/cards/DownloadCard';
import { parseMapData } from '../../shared/directory/CmsContact';
import { ContactCard } from '../../shared/directory/ContactCard';
import { DirectoryScreen } from '../../shared/directory/DirectoryScreen';
import { PageText } from '../../shared/pages/PageText';
import { SocialCard } from '../../shared/social/SocialCard';
import { WellnessActions } from '../wellnessSlices';

export const WellnessDirectoryScreen = () => (
  <DirectoryScreen
    select={({ wellness: { contacts, ...list } }) => ({ ...list, newPage: contacts })}
    request={WellnessActions.contactsWellnessRequest}
    renderItem={(contact) => <ContactCard data={contact} mapData={parseMapData(contact)} />}
  />
);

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

export const SustainabilityScreen = () => (
  <DirectoryScreen
    select={({ sustainability: { sustainability, ...list } }) => ({ ...list, newPage: sustainability })}
    request={WellnessActions.sustainabilityWellnessRequest}
    renderItem={(page) => <PageText page={page} />}
    emptyTitle="data_empty"
  />
);

export const BullyingScreen = () => (
  <DirectoryScreen
    select={({ bullying: { bullying, ...list } }) => ({ ...list, newPage: bullying })}
    request={WellnessActions.bullyingWellnessRequest}
    renderItem={(page) => <PageText page={page} />}
    emptyTitle="data_empty"
  />
);
