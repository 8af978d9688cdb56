/*
 * Frame shared by the accordion and the tab screens: header, then one of loading sign, error
 * message or content. useOwnContent requests the sections and reports their state; the caller
 * decides through the render function how they look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OwnContentSection } from '../../../core/menu/webviewSlice';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { useOwnContent } from './useOwnContent';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ body: { flex: 1 }, message: { marginTop: dimensions.margin_xxl } });

/** A page that the institution writes itself; `children` renders its sections once they are there. */
export function OwnContentScreen({ children }: { children: (sections: readonly OwnContentSection[]) => ReactNode }) {
  const styles = useStyles(getStyles);
  const { entry, sections, isLoading } = useOwnContent();
  // Loading is checked first, so sections still in the store from an earlier request aren't drawn
  // meanwhile. An empty list is truthy and goes to children, which have to cope with it; missing
  // sections give the error.
  const getBody = () => {
    if (isLoading) return <Loading />;
    return sections ? children(sections) : <ServiceErrorMessage style={styles.message} />;
  };
  return (
    <ScreenView>
      <EntryHeader entry={entry} />
      <View style={styles.body}>{getBody()}</View>
    </ScreenView>
  );
}
