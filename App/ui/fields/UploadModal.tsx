import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { type FilePayload, launchCameraApp, launchLibraryApp, pickDocument } from '../../core/pickFile';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { useWait } from '../hooks/useWait';
import { BottomModal, type BottomModalHandle } from '../sheets/BottomModal';
import { FileSources } from './FileSources';
import { InputBox } from './InputBox';

export interface DescribedFile extends FilePayload {
  description: string;
}

export interface UploadModalHandle extends BottomModalHandle {
  /** Begins with the given description, unless another was typed before the sheet was closed without a file. */
  open: (description?: string) => void;
  /** For another record: what was typed for one describes no file of another. */
  clear: () => void;
}

export interface UploadModalProps {
  ref?: Ref<UploadModalHandle>;
  onSelect: (file: DescribedFile) => void;
}

const CAMERA_DELAY = 300;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    illustration: { alignSelf: 'center' },
    title: {
      ...fonts.title2,
      color: colors.general_1,
      textAlign: 'center',
      marginTop: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
    sources: { marginTop: dimensions.margin_m },
  });

/** The sheet through which a file gets its description and is then chosen or photographed. */
export function UploadModal({ ref, onSelect }: UploadModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const modal = useRef<BottomModalHandle>(null);
  const begun = useRef('');
  const typed = useRef('');
  const [description, setDescription] = useState('');
  const isHandedOver = useRef(false);
  const begin = (text: string) => {
    begun.current = text;
    typed.current = text;
    setDescription(text);
  };
  useImperativeHandle(
    ref,
    () => ({
      open(text = '') {
        isHandedOver.current = false;
        if (typed.current === begun.current) begin(text);
        modal.current?.open();
      },
      close: () => modal.current?.close(),
      clear: () => begin(''),
    }),
    [],
  );

  const cameraRequested = useRef(false);
  const wait = useWait();

  const choose = async (source: () => Promise<FilePayload>) => {
    // A press on a button needn't end the editing, so the box may hold a newer text.
    const text = typed.current;
    setDescription(text);
    if (!text) return;
    try {
      const file = await source();
      // A quick second press opens a second dialog.
      if (isHandedOver.current) return;
      isHandedOver.current = true;
      begin('');
      onSelect({ ...file, description: text });
      modal.current?.close();
    } catch (reason) {
      console.log('Error: ', reason);
    }
  };
  const photograph = () => {
    if (Platform.OS === 'android') {
      choose(launchCameraApp);
      return;
    }
    // Other phones can't show the camera over the sheet.
    cameraRequested.current = true;
    modal.current?.close();
  };
  const onModalHide = async () => {
    setDescription(typed.current);
    if (!cameraRequested.current) return;
    cameraRequested.current = false;
    if (await wait(CAMERA_DELAY)) choose(launchCameraApp);
  };

  return (
    <BottomModal ref={modal} onModalHide={onModalHide} testID="UploadModal">
      <images.illustrations.rocket
        fill={colors.primary}
        width={dimensions.size_154}
        height={dimensions.size_168}
        style={styles.illustration}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {t('service_commissions_title_upload_modal')}
      </Text>
      <InputBox
        placeholder={t('upload_modal_reason_placeholder')}
        defaultValue={typed.current}
        onChangeInput={(text) => {
          typed.current = text;
          // Not only when editing ends: a press on a button needn't end it, and the Tab key passes over disabled ones.
          setDescription((last) => (!last === !text ? last : text));
        }}
        onChange={setDescription}
        handleKeyboardEvents
      />
      <FileSources
        onPressDocument={() => choose(pickDocument)}
        onPressLibrary={() => choose(launchLibraryApp)}
        onPressCamera={photograph}
        disabled={!description}
        style={styles.sources}
      />
    </BottomModal>
  );
}
