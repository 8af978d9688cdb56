import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useAppSelector } from '../../core/store/hooks';

const styles = StyleSheet.create({ screens: { flex: 1 } });

/** What a sheet may cover: meanwhile a screen reader passes it over. */
export const Coverable = ({ isCovered, ...view }: ViewProps & { isCovered: boolean }) => (
  <View
    {...view}
    // A phone would make this view only once it is covered, and take all that is in it off the screen to put it there.
    collapsable={false}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  />
);

/** Around all screens. */
export const BehindSheet = ({ children }: PropsWithChildren) => (
  <Coverable isCovered={useAppSelector((state) => state.config.isScreenCovered)} style={styles.screens}>
    {children}
  </Coverable>
);
