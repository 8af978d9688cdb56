/*
 * Draws one help question as an accordion card with its HTML answer inside. When the card is about
 * to open, it passes its own handle to the parent through onOpen, so that the parent can act on
 * the card later.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { AccordionCard, type AccordionCardHandle } from '../../../ui/cards/AccordionCard';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { HelpQuestion } from '../helpSlice';

interface ChevronCardProps {
  /**
   * The question as the slice keeps it, with name for the title and content for the answer; a null
   * name becomes undefined for the title.
   */
  data: HelpQuestion;
  /** Told which card a press is about to open. */
  onOpen: (card: AccordionCardHandle) => void;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { minHeight: dimensions.image_xs, alignItems: 'center' } });

/** A question that unfolds its answer. */
export function ChevronCard({ data: { name, content }, onOpen, style }: ChevronCardProps) {
  const styles = useStyles(getStyles);
  // Null until the card is mounted, so the handler checks it before telling the parent.
  const card = useRef<AccordionCardHandle>(null);
  return (
    <View style={style}>
      <AccordionCard
        ref={card}
        title={name ?? undefined}
        onOpen={() => card.current && onOpen(card.current)}
        style={styles.card}
      >
        <HtmlView data={content} helpHtml />
      </AccordionCard>
    </View>
  );
}
