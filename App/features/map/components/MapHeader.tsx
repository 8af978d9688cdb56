/*
 * Stacks the round header buttons, the category chips and the layer button over the top of the
 * map. Choices and searches pass straight to the owner through callbacks; only the text being
 * typed is held here. The measured height is reported on every layout, so it shrinks when
 * isVisible drops the chips and layers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { CircleButtonsHeader } from '../../../ui/headers/CircleButtonsHeader';
import { getMapCategoriesMapping } from '../mapMappings';
import { MapLayers } from './MapLayers';

interface MapHeaderProps {
  /** Beside an open sheet only the back button is left. */
  isVisible: boolean;
  /** The categories that are offered as chips. */
  availableTags: readonly string[];
  activeTags: readonly string[];
  onPressTag: (tags: string[]) => void;
  activeLayers: readonly string[];
  onPressLayer: (layers: string[]) => void;
  /** What the field begins with. */
  search?: string;
  onSearch: (text?: string) => void;
  onHeaderReady: (height: number) => void;
  /** The menu entry that the favourite button stands for. */
  screenId?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    header: { paddingTop: dimensions.margin_m, gap: dimensions.margin_s },
    layers: { alignSelf: 'flex-end', marginRight: dimensions.margin_m },
  });

/**
 * The search prop only gives the field its first text. A later change of the prop doesn't reach
 * the field unless the header is mounted anew.
 */
export function MapHeader({
  isVisible,
  availableTags,
  activeTags,
  onPressTag,
  activeLayers,
  onPressLayer,
  search = '',
  onSearch,
  onHeaderReady,
  screenId,
}: MapHeaderProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The search goes on narrowing the map while its field is away.
  const [searchText, setSearchText] = useState(search);
  // The chips keep the order of availableTags. A tag without a category in this mapping gives an
  // empty list in flatMap and so drops out instead of leaving a hole.
  const categories = getMapCategoriesMapping(theme);
  // While hidden, the favourite entry and the search callback are withheld, but the header itself
  // stays mounted and searchText survives.
  return (
    <View
      style={styles.header}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onHeaderReady(nativeEvent.layout.height)}
      testID="mapHeader"
    >
      <CircleButtonsHeader
        screenId={isVisible ? screenId : undefined}
        onSearch={isVisible ? onSearch : undefined}
        searchText={searchText}
        onChangeText={setSearchText}
      />
      {isVisible && (
        <>
          <BasicTags
            tags={availableTags.flatMap((tag) => categories.find(({ tid }) => tid === tag) ?? [])}
            activeTags={activeTags}
            onPressTag={onPressTag}
          />
          <MapLayers activeLayers={activeLayers} onPressLayer={onPressLayer} style={styles.layers} />
        </>
      )}
    </View>
  );
}
