/*
 * Shows one record as a scrolling screen: title, card and tab bar in the header, and the rows of
 * the active tab below. The record comes from a slice of the store that the caller spreads into
 * the props, and it is used only if it belongs to the id asked for. Without rows, the list shows a
 * message about the connection, the loading or the error instead.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import type { TranslationKey } from '../../../translations/en';
import { TabBar } from '../../../ui/chips/TabBar';
import { Header } from '../../../ui/headers/Header';
import { VirtualList } from '../../../ui/lists/VirtualList';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import type { DetailState } from '../../shared/details/storedDetail';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { useMenuEntry } from '../../shared/menuEntry';

export interface DetailTab<Detail> {
  name: TranslationKey;
  /** What the tab shows, in its order. */
  rowsOf: (detail: Detail) => ReactNode[];
}

interface TabbedDetailProps<Detail> extends DetailState<Detail> {
  id: string | number;
  request: (id: string | number) => Action;
  renderCard: (detail: Detail) => ReactNode;
  /**
   * The first one is active at the start. An empty array leaves no active tab and therefore no
   * rows.
   */
  tabs: readonly DetailTab<Detail>[];
  /** Under the rows of each tab. */
  renderFooter?: (detail: Detail) => ReactNode;
  /** The screen waits for something besides its record. */
  isBusy?: boolean;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginVertical: dimensions.margin_m - dimensions.margin_s / 2 } });

/** The screen of one record: its card, and what else is known of it in tabs. */
export function TabbedDetail<Detail>({
  id,
  request,
  renderCard,
  tabs,
  renderFooter,
  isBusy,
  ...slice
}: TabbedDetailProps<Detail>) {
  const dispatch = useAppDispatch();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const title = useMenuEntry()?.title ?? undefined;
  // The state holds the tab object itself, not its position, so a new array on a later render
  // doesn't replace the chosen one. Its rowsOf is given the record as an argument and so still
  // reads the current one.
  const [activeTab, setActiveTab] = useState(tabs[0]);
  // The slice may still hold another record. With a detailId of "C1" and an id of "C2", the
  // record, its loading and its error are all ignored, so nothing of C1 appears on the screen of
  // C2. The comparison is strict: 5 and "5" are different records.
  const isOwn = slice.detailId === id;
  const detail = isOwn ? slice.detail : null;
  const isLoading = isOwn && slice.loadingDetail;
  const connection = useDetailRequest(id, {
    isHere: !!detail,
    request: () => dispatch(request(id)),
    isRenewed: true,
  });
  // This is empty without a record, but also for a tab that has nothing to show. In the second
  // case card and tabs stay, while the footer is left out.
  const rows = (detail && activeTab?.rowsOf(detail)) ?? [];
  return (
    <ScreenView>
      <VirtualList
        rows={rows}
        renderItem={(row) => row}
        renderHeader={() => (
          <>
            <Header title={title} />
            {detail && <View style={styles.card}>{renderCard(detail)}</View>}
            {detail && <TabBar tabs={tabs} getTabName={({ name }) => t(name)} onSelectTab={setActiveTab} />}
          </>
        )}
        renderEmptyMessage={
          <ContentOrMessage {...connection} isLoading={isLoading} isServiceError={isOwn && slice.isDetailServiceError}>
            {null}
          </ContentOrMessage>
        }
        renderFooter={() => detail && rows.length > 0 && renderFooter?.(detail)}
        paddingBottom={dimensions.margin_m}
      />
      {(isLoading || isBusy || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
