/*
 * Lists options page by page under the catalogue's header and reports the one pressed. The paging
 * comes ready-made in `pages`, and this component adds only the look of a row, the header and the
 * message for an empty list.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { TextCard } from '../../../ui/cards/TextCard';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import type { PagedList } from '../../shared/lists/usePagedRequest';
import type { CatalogOption } from '../SubjectsCatalogApi';
import { CatalogHeader } from './CatalogHeader';

interface OptionsListProps {
  /** The question that the options answer. */
  title: string;
  /**
   * Spread into PublishedList before the props set here, so those win if a name occurs in both.
   */
  pages: PagedList<CatalogOption>;
  /**
   * Gets the whole option, not just its name.
   */
  onPress: (option: CatalogOption) => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 } });

/** One step on the way to the subjects. */
export function OptionsList({ title, pages, onPress }: OptionsListProps) {
  const styles = useStyles(getStyles);
  return (
    <PublishedList
      {...pages}
      header={<CatalogHeader title={title} />}
      renderItem={(option) => (
        <TextCard text={option.name} showArrowIcon onPress={() => onPress(option)} style={styles.card} />
      )}
      emptyMessage={<ErrorMessage />}
    />
  );
}
