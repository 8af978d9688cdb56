/*
 * Finds out by measuring whether a remark is cut off, and only then offers the rest. The text is
 * laid out twice, once limited to some lines and once whole but invisible, and each copy reports
 * its height into state. When the whole one is higher, the card can be pressed, a link text
 * appears, and a press opens the sheet with the full remark.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Card } from '../../ui/cards/Card';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';

interface ObservationCardProps {
  data?: string | null;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `whole` is positioned absolutely, so it adds no height to the card, and it is pinned to both
 * sides so that it wraps within the width of the text column. It must keep the font of `text`, or
 * the two heights can't be compared.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { backgroundColor: colors.warning, borderRadius: dimensions.border_radius_small },
    content: { flexDirection: 'row', padding: dimensions.margin_s },
    texts: { flex: 1, alignItems: 'flex-start', marginLeft: dimensions.margin_s },
    text: { ...fonts.regular, color: colors.warning_text },
    whole: { position: 'absolute', left: 0, right: 0, opacity: 0 },
    more: { ...fonts.roboto_medium_12, color: colors.warning_text, textDecorationLine: 'underline' },
    sheetText: { ...fonts.regular, color: colors.general_1 },
  });

/** A remark on a warning colour: its first lines, and the whole text in a sheet. */
export function ObservationCard({ data, numberOfLines = 2, containerStyle }: ObservationCardProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const [shownHeight, setShownHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  // Forgets the height of the previous remark, so that its link isn't kept for a new one.
  useEffect(() => setWholeHeight(0), [data]);
  // Has to stay below the hooks: React needs the same hooks in each render, also when the remark
  // comes or goes.
  if (!data) return null;

  // The spare unit absorbs rounding between the two measurements. With 40 shown, a whole height of
  // 40.5 isn't clipped, but 60 is. Before any measurement both are 0, so nothing is offered yet.
  const isClipped = wholeHeight > shownHeight + 1;
  return (
    <View style={containerStyle}>
      <Card
        onPress={isClipped ? () => modal.current?.open() : undefined}
        style={styles.card}
        contentStyle={styles.content}
      >
        <ThemeIcon
          icon={images.alertTriangle}
          small
          color={colors.warning_text}
          strokeWidth={dimensions.icons_stroke_width_large}
        />
        <View style={styles.texts}>
          <Text
            style={styles.text}
            numberOfLines={numberOfLines}
            onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
          >
            {data}
          </Text>
          {/* A browser doesn't tell how many lines a text has: an unclipped copy shows whether some are missing. */}
          <Text
            style={[styles.text, styles.whole]}
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            accessibilityElementsHidden
            pointerEvents="none"
            onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
          >
            {data}
          </Text>
          {isClipped && <Text style={styles.more}>{t('show_more_text')}</Text>}
        </View>
      </Card>
      <BottomModal ref={modal}>
        <Text style={styles.sheetText}>{data}</Text>
      </BottomModal>
    </View>
  );
}
