/*
 * Shows one research call by the id in the route: its card on top, the tabs with its texts, and a
 * button to the call's own page. TabbedDetail receives the stored detail fields, the id and the
 * request creator, and this screen only says how a loaded call is drawn.
 */
import { StyleSheet } from 'react-native';
import { parseUrl } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { openOutside } from '../../../../ui/openOutside';
import { DETAIL_FIELDS } from '../../../shared/details/storedDetail';
import { TabbedDetail } from '../../shared/TabbedDetail';
import { AnnouncementDetailTabs } from '../components/AnnouncementDetailTabs';
import { ResearchAnnouncementCard } from '../components/ResearchAnnouncementCard';
import ResearchAnnouncementsActions from '../researchAnnouncementsSlice';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ button: { marginHorizontal: dimensions.margin_m } });

/** One call with what it asks for. */
export function ResearchAnnouncementsDetailScreen() {
  const styles = useStyles(getStyles);
  const { id } = useParameters<'ANNOUNCEMENTS_DTL'>();
  // The card gets no press handler, so it shows the publication date too. The footer's double
  // negation gives false for a missing or empty address, so no bare text ends up outside a Text
  // component and no button is drawn.
  return (
    <TabbedDetail
      {...useSlice('researchAnnouncements', ...DETAIL_FIELDS)}
      id={id}
      request={ResearchAnnouncementsActions.researchAnnouncementsDetailRequest}
      renderCard={(call) => <ResearchAnnouncementCard data={call} />}
      tabs={AnnouncementDetailTabs}
      renderFooter={({ url_convocatoria: url }) =>
        !!url && (
          <FullButton title={t('show_more_text')} onPress={() => openOutside(parseUrl(url))} style={styles.button} />
        )
      }
    />
  );
}
