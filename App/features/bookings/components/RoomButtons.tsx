import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { MapButton } from '../../../ui/buttons/MapButton';
import type { MapItem } from '../../shared/places';
import { VerticalLine } from './VerticalLine';

interface RoomButtonsProps {
  /** Null when the map doesn't show the room. */
  mapData: MapItem | null;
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
export function RoomButtons({ mapData, children }: RoomButtonsProps) {
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row}>
      {mapData && (
        <>
          <MapButton data={mapData} navigation={navigation} showLabel iconSize={dimensions.icon_size_small} />
          <VerticalLine />
        </>
      )}
      {children}
    </View>
  );
}
