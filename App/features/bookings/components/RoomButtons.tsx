/*
 * Lays out a row with a map button, a dividing line and the button given as children. The map
 * button depends on looking up the building's place, so the row has three forms, and the children
 * are shown in each.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { MapButton } from '../../../ui/buttons/MapButton';
import { ButtonPlaceholder } from '../../../ui/placeholders/ButtonPlaceholder';
import { usePlace } from '../../shared/additions/usePlace';
import { VerticalLine } from './VerticalLine';

interface RoomButtonsProps {
  /**
   * Passed to `usePlace` as it is, even when it is null or undefined.
   */
  building?: string | number | null;
  /** Another button. */
  children: ReactNode;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: dimensions.margin_m,
      paddingVertical: dimensions.margin_m,
    },
  });

/** At the foot of a room's card. */
export function RoomButtons({ building, children }: RoomButtonsProps) {
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Null means no map button, and the line goes with it so that it never stands alone. Another
  // empty value, such as undefined, shows a placeholder that holds the button's room until the
  // place comes.
  const place = usePlace(building);
  return (
    <View style={styles.row}>
      {place !== null && (
        <>
          {place ? (
            <MapButton data={place} navigation={navigation} showLabel iconSize={dimensions.icon_size_small} />
          ) : (
            <ButtonPlaceholder hasLabel />
          )}
          <VerticalLine />
        </>
      )}
      {children}
    </View>
  );
}
