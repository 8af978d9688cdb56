/*
 * Asks for a list when the widget is shown on the home screen and draws its newest page as a row
 * of cards. The request goes through the store, and the answer comes back in the list prop, from
 * which loading, failure and emptiness are told apart. The caller decides what a card contains.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import type { StoredList } from '../../shared/lists/storedList';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';

interface ResearchWidgetProps<Item> {
  list: StoredList<Item>;
  request: () => Action;
  /** How often its records may have been changed: it asks anew after each change. */
  changeCount?: number;
  /**
   * The index counts from 0 and is looked up by identity in the page, so the item passed on is the
   * very object from the list.
   */
  renderContent: (item: Item, index: number) => ReactNode;
  testID: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_264, margin: dimensions.margin_s / 2 },
    surface: { minHeight: dimensions.size_160 },
  });

/** The body of a home widget with the first records of all projects. */
export function ResearchWidget<Item>({ list, request, changeCount, renderContent, testID }: ResearchWidgetProps<Item>) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // No page and no error means that the answer is still awaited. After an error without a page the
  // row is empty, and its text tells of the failure instead of a lack of data.
  const { newPage: items, isServiceError } = list;
  // The count serves as a key in text form: a change from "0" to "1" asks anew. Without a count
  // the key stays "undefined".
  useWidgetRequest(() => dispatch(request()), String(changeCount));
  return (
    <WidgetRow
      items={items ?? []}
      isLoading={!items && !isServiceError}
      emptyText={t(isServiceError ? 'service_error_description' : 'data_empty')}
      drawsAll
      renderCard={(item) => (
        <Card containerStyle={styles.card} style={styles.surface} adjustToContainer>
          {item ? renderContent(item, items?.indexOf(item) ?? 0) : <BasicPlaceholder />}
        </Card>
      )}
      testID={testID}
    />
  );
}
