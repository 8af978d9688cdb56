/*
 * Lists the news tags and dispatches each change of the chosen ones to the config slice at once.
 */
import ConfigActions from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { Header } from '../../ui/headers/Header';
import { ActiveInactiveConfig } from './ActiveInactiveConfig';

export function NewsConfigScreen() {
  const dispatch = useAppDispatch();
  const favorites = useAppSelector((state) => state.config.newsFavoriteTagKeys);
  // Missing tags give an empty list. Tag ids and stored keys both become strings, so that 7 and
  // '7' name the same tag.
  const tags = useAppSelector((state) => state.news.tags) ?? [];
  return (
    <ActiveInactiveConfig
      itemMapping={tags.map(({ tid, name }) => ({ key: String(tid), title: name }))}
      activeItemsKeys={favorites.map(String)}
      editItems={(keys) => dispatch(ConfigActions.editNewsFavorites(keys))}
      header={<Header title={t('news_config_widgets')} />}
    />
  );
}
