import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { exitApp } from '../../platform/exitApp';
import { FullButton } from '../buttons/FullButton';
import { BottomModal, type BottomModalHandle } from './BottomModal';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { backgroundColor: colors.general_background, marginBottom: -dimensions.margin_l },
    title: {
      ...fonts.roboto_bold_24,
      color: colors.general_1,
      textAlign: 'center',
      marginTop: dimensions.size_64,
      marginBottom: dimensions.margin_xxl,
    },
    changeProfile: { marginTop: dimensions.margin_m },
  });

interface BackQuestionProps {
  onExit: () => void;
  onChangeProfile: () => void;
}

function BackQuestion({ onExit, onChangeProfile }: BackQuestionProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.content}>
      <Text style={styles.title}>{t('logout_access_public_title_modal')}</Text>
      <FullButton title={t('logout_access_public')} onPress={onExit} />
      <FullButton
        title={t('aspirants_change_profile')}
        onPress={onChangeProfile}
        useLinkStyle
        style={styles.changeProfile}
      />
    </View>
  );
}

/** Asks what to do when the back button is pressed on the first screen. */
export function AndroidBackModal({ ref, logout }: { ref?: Ref<Pick<BottomModalHandle, 'open'>>; logout?: () => void }) {
  const modal = useRef<BottomModalHandle>(null);
  // Android keeps the app as it was left, also in the middle of a movement: the sheet has to be gone first.
  const isLeaving = useRef(false);
  const leave = () => {
    isLeaving.current = true;
    modal.current?.close();
  };
  // People leave by pressing the back button several times in a row: one press more doesn't ask again.
  useImperativeHandle(ref, () => ({ open: () => void (isLeaving.current || modal.current?.open()) }), []);
  const exitIfLeaving = () => {
    if (isLeaving.current) exitApp();
    isLeaving.current = false;
  };

  const changeProfile = () => {
    logout?.();
    modal.current?.close();
  };
  return (
    <BottomModal ref={modal} testID="AndroidBackModal" onModalHide={exitIfLeaving} backPressAndroid={leave}>
      <BackQuestion onExit={leave} onChangeProfile={changeProfile} />
    </BottomModal>
  );
}
