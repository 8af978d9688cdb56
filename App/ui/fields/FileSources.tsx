/*
 * Draws a row of three icon buttons for a document, a library image and the camera, and hands each
 * press to a callback of the caller. The document and library callbacks go through `wait`, which
 * shows `Loading` until their promise settles, while the camera's is called directly. The chosen
 * file doesn't pass through here: the row knows only whether a choice is still running.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { Loading } from '../messages/Loading';
import { ThemeIcon } from '../pictures/ThemeIcon';

interface FileSourcesProps {
  onPressDocument: () => Promise<void>;
  onPressLibrary: () => Promise<void>;
  onPressCamera: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    sources: { flexDirection: 'row' },
    source: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: dimensions.margin_xxxl },
    line: { borderRightWidth: dimensions.border_m, borderRightColor: colors.general_3 },
  });

/** The three buttons through which a file is chosen or photographed. */
export function FileSources({ onPressDocument, onPressLibrary, onPressCamera, disabled, style }: FileSourcesProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // A file from a cloud takes its time.
  const [isChoosing, setIsChoosing] = useState(false);
  // `finally` runs on success and on failure alike, so a choice that rejects doesn't leave
  // `Loading` on the screen.
  const wait = async (choose: () => Promise<void>) => {
    setIsChoosing(true);
    await choose().finally(() => setIsChoosing(false));
  };
  // The order here is the order on the screen. The text is also the React key, so the three
  // translations must differ. With three entries the dividing line goes to the right of indexes 0
  // and 1, not 2.
  const sources = [
    { icon: images.file, text: t('add_document'), onPress: () => wait(onPressDocument) },
    { icon: images.image, text: t('event_detail_images'), onPress: () => wait(onPressLibrary) },
    { icon: images.camera, text: t('accessibility_camera'), onPress: onPressCamera },
  ];
  return (
    <View style={[styles.sources, style]}>
      {sources.map(({ icon, text, onPress }, index) => (
        <Touchable
          key={text}
          onPress={onPress}
          disabled={disabled}
          accessibityText={text}
          style={[styles.source, index < sources.length - 1 && styles.line]}
        >
          <ThemeIcon icon={icon} color={disabled ? colors.general_2 : undefined} />
        </Touchable>
      ))}
      {isChoosing && <Loading />}
    </View>
  );
}
