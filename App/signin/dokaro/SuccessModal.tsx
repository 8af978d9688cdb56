import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BottomModal, type BottomModalHandle } from '../../ui/BottomModal';
import { FullButton } from '../../ui/FullButton';

interface SuccessModalProps {
  ref?: Ref<BottomModalHandle>;
  title: string;
  description: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_m, padding: dimensions.margin_m },
    title: { ...fonts.roboto_bold_24, color: colors.success_text, textAlign: 'center' },
    description: { ...fonts.mediumRegular, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

export function SuccessModal({ ref, title, description }: SuccessModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const sheet = useRef<BottomModalHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));
  return (
    <BottomModal ref={sheet} testID="SuccessModal">
      <View style={styles.content}>
        <images.smile
          width={dimensions.size_64}
          height={dimensions.size_64}
          stroke={colors.success_text}
          strokeWidth={dimensions.icons_stroke_width_xlarge}
        />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
        <FullButton title={t('modal_ok')} onPress={() => sheet.current?.close()} style={styles.button} />
      </View>
    </BottomModal>
  );
}
