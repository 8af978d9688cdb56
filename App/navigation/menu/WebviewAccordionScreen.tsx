/*
 * Shows the sections of an own-content page as a scrolling list of accordion cards.
 * OwnContentScreen loads the sections and calls the render function once it has them; Content then
 * keeps a handle to each mounted card. Those handles let it close the cards from outside, both
 * when one is opened and when the screen loses focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { OwnContentSection } from '../../core/menu/webviewSlice';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { AccordionCard, type AccordionCardHandle } from '../../ui/cards/AccordionCard';
import { OwnContentItem } from './ownContent/OwnContentItem';
import { OwnContentScreen } from './ownContent/OwnContentScreen';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { padding: dimensions.margin_m, gap: dimensions.margin_s } });

function Content({ sections }: { sections: readonly OwnContentSection[] }) {
  const styles = useStyles(getStyles);
  // Handles by section index. They sit in a ref because adding or removing one must not cause a
  // render.
  const cards = useRef(new Map<number, AccordionCardHandle>());
  const closeAccordions = useCallback(() => {
    for (const card of cards.current.values()) card.close();
  }, []);
  // Nothing happens on focus: the effect merely returns closeAccordions as its cleanup, which runs
  // on blur and on unmount.
  useFocusEffect(useCallback(() => closeAccordions, []));

  // React calls the ref with null when a card goes. As a new function is made on each render, the
  // old one also deletes its entry just before the new one sets it again.
  const addRef = (index: number) => (card: AccordionCardHandle | null) => {
    if (card) cards.current.set(index, card);
    else cards.current.delete(index);
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {sections.map((section, index) => (
        <AccordionCard key={index} ref={addRef(index)} title={section.name} onOpen={closeAccordions}>
          <OwnContentItem section={section} />
        </AccordionCard>
      ))}
    </ScrollView>
  );
}

/** A page of the institution with a card for each section, one open at a time. */
export const WebviewAccordionScreen = () => (
  <OwnContentScreen>{(sections) => <Content sections={sections} />}</OwnContentScreen>
);
