import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { MoreCard } from '../../shared/widgets/MoreCard';

/** Closes the row of the feed's news. */
export function MoreNews({ onPress }: { onPress: () => void }) {
  return <MoreCard icon={useTheme().theme.images.rss} text={t('news_rss_more')} onPress={onPress} />;
}
