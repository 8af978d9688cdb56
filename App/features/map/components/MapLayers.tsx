/*
 * Joins the round layers button to its modal: a press measures where the button lies, stores that
 * as the panel's position and then opens the modal. Which layers are active belongs to the owner;
 * a press in the panel comes back as a whole new list.
 */
import { useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Touchable } from '../../../ui/buttons/Touchable';
import { pressTag } from '../../../ui/chips/tagItem';
import { CircleSmall } from '../../../ui/pictures/CircleSmall';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { MapLayersModal } from './MapLayersModal';

interface MapLayersProps {
  activeLayers: readonly string[];
  onPressLayer: (layers: string[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** The button that opens the choice of layers, right where it lies itself. */
export function MapLayers({ activeLayers, onPressLayer, style }: MapLayersProps) {
  const { images } = useTheme().theme;
  // Right offsets count from this edge, which lies inside the right safe area inset.
  const edge = useWindowDimensions().width - useSafeAreaInsets().right;
  const button = useRef<View>(null);
  const modal = useRef<BottomModalHandle>(null);
  const [position, setPosition] = useState({ top: 0, right: 0 });
  const open = () =>
    button.current?.measureInWindow((left, top, width) => {
      // With an edge of 400 and a button 44 wide at 340, right becomes 400 - 340 - 44 = 16, so
      // both upper right corners meet.
      setPosition({ top, right: edge - left - width });
      modal.current?.open();
    });
  // When pressTag yields nothing, the owner still gets an empty list.
  return (
    <View ref={button} style={style}>
      <Touchable onPress={open} accessibityText={t('map_details_modal')}>
        <CircleSmall>
          <ThemeIcon icon={images.layers} small />
        </CircleSmall>
      </Touchable>
      <MapLayersModal
        modal={modal}
        position={position}
        isActive={(tag) => activeLayers.includes(tag)}
        onPress={(tag) => onPressLayer(pressTag(activeLayers, tag, {}) ?? [])}
      />
    </View>
  );
}
