/*
 * Wraps the fields of one search section in an accordion card with a title and a one-line summary.
 * The parent holds a handle to the card through `forwardedRef` and hears of its opening through
 * `onOpen`, which lets it coordinate several sections.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { AccordionCard, type AccordionCardHandle } from '../../../ui/cards/AccordionCard';

/** What the advanced search gives each of its sections. */
export interface SectionProps {
  /**
   * A plain prop under its own name, handed on as the `ref` of the accordion card.
   */
  forwardedRef: Ref<AccordionCardHandle>;
  onOpen: () => void;
}

interface SearchSectionProps extends SectionProps {
  /**
   * Stays the same whether the section is open or closed, unlike the background, which changes
   * with `isOpen`.
   */
  title: string;
  /** What is chosen, read while the section is closed. */
  summary: readonly (string | null | undefined | false)[];
  children: ReactNode;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    section: { borderRadius: 0, borderBottomWidth: dimensions.border_ml, borderBottomColor: colors.general_3 },
    open: { backgroundColor: colors.primary_90 },
    fields: { gap: dimensions.margin_s },
  });

/**
 * Empty entries of `summary` are dropped before joining, so callers can pass optional values
 * directly: `['North', null, 'Lab']` becomes "North | Lab", and a list with nothing chosen becomes
 * an empty subtitle.
 */
export function SearchSection({ forwardedRef, onOpen, title, summary, children }: SearchSectionProps) {
  const styles = useStyles(getStyles);
  return (
    <AccordionCard
      ref={forwardedRef}
      onOpen={onOpen}
      title={title}
      subTitle={summary.filter(Boolean).join(' | ')}
      notShadow
      style={styles.section}
      getVisibleStyle={(isOpen) => isOpen && styles.open}
    >
      <View style={styles.fields}>{children}</View>
    </AccordionCard>
  );
}
