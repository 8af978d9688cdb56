import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BottomModal, type BottomModalHandle } from '../../ui/BottomModal';
import { FullButton } from '../../ui/FullButton';
import { isUnanswered } from './isUnanswered';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_l, paddingTop: dimensions.margin_m },
    text: {
      ...fonts.regular,
      lineHeight: fonts.mediumRegular.lineHeight,
      color: colors.general_1,
      textAlign: 'center',
    },
    button: { alignSelf: 'stretch' },
  });

/** Says why a sign-in has failed. */
export function ErrorLoginModal({ ref }: { ref?: Ref<BottomModalHandle> }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const error = useAppSelector((state) => state.user.error);
  const internetConnection = useAppSelector((state) => state.config.internetConnection);
  const modal = useRef<BottomModalHandle>(null);
  // The screens clear the error as soon as it is shown.
  const [gotAnswer, setGotAnswer] = useState(true);

  useImperativeHandle(ref, () => ({
    open() {
      setGotAnswer(!isUnanswered(error));
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));

  return (
    <BottomModal ref={modal} testID="ErrorLoginModal">
      <View style={styles.content}>
        <images.smileSad
          width={dimensions.size_64}
          height={dimensions.size_64}
          stroke={colors.general_2}
          strokeWidth={dimensions.icons_stroke_width_large}
        />
        <Text style={styles.text}>{t(internetConnection && gotAnswer ? 'login_error' : 'no_internet')}</Text>
        <FullButton title={t('modal_ok')} onPress={() => modal.current?.close()} style={styles.button} />
      </View>
    </BottomModal>
  );
}
