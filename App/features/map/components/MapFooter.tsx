/*
 * Lays a row over the bottom of the map: room for the Google logo at the left, the Wi-Fi card in
 * the middle and the location button at the right. It keeps no state: the store's map slice
 * decides whether card and button appear, and presses leave through the callbacks. The row reports
 * its height on every layout, so the figure follows when the card comes or goes.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { isGoogleMap } from '../../../ui/maps/CampusMap';
import { CircleLarge } from '../../../ui/pictures/CircleLarge';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { MapWifiCard } from './MapWifiCard';

interface MapFooterProps {
  onFooterReady: (height: number) => void;
  onLocationPress: () => void;
  openWifiModal: () => void;
}

/**
 * The middle column takes the width that is left. The slot keeps a minimum width, so the card
 * doesn't jump sideways when the location button disappears.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: dimensions.bottom_tabs_padding,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      padding: dimensions.margin_m,
    },
    logo: { width: dimensions.google_map_icon },
    middle: { flex: 1 },
    slot: { minWidth: dimensions.margin_xxxl },
  });

/** Lies along the lower edge of the map, above the tab bar. */
export function MapFooter({ onFooterReady, onLocationPress, openWifiModal }: MapFooterProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // SmartMap writes isLocationEnabled after asking for the permission, so the button comes and
  // goes with that answer.
  const { isLocationEnabled, activeLayerTags } = useSlice('map', 'isLocationEnabled', 'activeLayerTags');
  // With box-none the gaps let touches through to the map while card and button still take theirs;
  // the logo column takes none.
  return (
    <View
      style={styles.row}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onFooterReady(nativeEvent.layout.height)}
      testID="mapFooter"
    >
      <View style={styles.logo} pointerEvents="none">
        {isGoogleMap && <images.google width={dimensions.google_map_icon} height={dimensions.google_map_icon / 2} />}
      </View>
      <View style={styles.middle} pointerEvents="box-none">
        {activeLayerTags.includes('wifi') && <MapWifiCard openWifiModal={openWifiModal} />}
      </View>
      <View style={styles.slot} pointerEvents="box-none">
        {isLocationEnabled && (
          <Touchable onPress={onLocationPress} accessibityText={t('contact_buttons_location')}>
            <CircleLarge>
              <ThemeIcon icon={images.locationMap} />
            </CircleLarge>
          </Touchable>
        )}
      </View>
    </View>
  );
}
