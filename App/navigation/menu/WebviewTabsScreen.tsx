/*
 * Shows the sections of an own-content page one at a time, chosen with a tab bar. OwnContentScreen
 * supplies the sections, TabContent remembers the chosen one, and OwnContentItem draws it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { OwnContentSection } from '../../core/menu/webviewSlice';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { TabBar } from '../../ui/chips/TabBar';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import { OwnContentItem } from './ownContent/OwnContentItem';
import { OwnContentScreen } from './ownContent/OwnContentScreen';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ content: { padding: dimensions.margin_m } });

function TabContent({ sections }: { sections: readonly OwnContentSection[] }) {
  const styles = useStyles(getStyles);
  // Holds the section object itself. OwnContentScreen replaces its children while it loads, so
  // after a reload this starts at the first tab again.
  const [selected, setSelected] = useState(sections[0]);
  // An empty list has no first section and ends here.
  if (!selected) return <ErrorMessage />;
  // A single section needs no bar. The index as key remounts the scroll view on a change of tab,
  // say from 0 to 2, so the new section starts at its top.
  return (
    <>
      {sections.length > 1 && <TabBar tabs={sections} onSelectTab={setSelected} />}
      <ScrollView key={sections.indexOf(selected)} contentContainerStyle={styles.content}>
        <OwnContentItem section={selected} />
      </ScrollView>
    </>
  );
}

/** A page of the institution with a tab for each section. */
export const WebviewTabsScreen = () => (
  <OwnContentScreen>{(sections) => <TabContent sections={sections} />}</OwnContentScreen>
);
