import { useNavigation } from '@react-navigation/native';
import { type ComponentType, Fragment, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../ui/fields/FloatingLabelInputCard';
import { Header } from '../../ui/headers/Header';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { Loading } from '../../ui/messages/Loading';
import { Toast, type ToastHandle } from '../../ui/messages/Toast';
import { CircleXXLarge } from '../../ui/pictures/CircleXXLarge';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';
import { BackgroundContainer } from '../../ui/screens/BackgroundContainer';
import { KeyboardScrollView } from '../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../ui/screens/ScreenView';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { type Response, showResponse } from '../../ui/sheets/ResponseModal';
import { FailureModal } from '../FailureModal';
import { DokaroHeading } from './DokaroHeading';
import { readFailure } from './readFailure';
import { SuccessModal } from './SuccessModal';
import { type DokaroRequest, useDokaroForm } from './useDokaroForm';

interface DokaroFormProps<Name extends string>
  extends Omit<DokaroRequest<Name>, 'onSend' | 'onFailure' | 'onLateSuccess' | 'onLateFailure' | 'staysOpen'> {
  /** Stands before the service's name, or around its place in the text. */
  heading: string;
  button: string;
  /** A form of a signed-in person: the bar's title and the picture over the heading. */
  settings?: { title: string; icon: IconComponent };
  header?: ReactNode;
  /** What the fields and their button lie in. */
  frame?: ComponentType<{ children: ReactNode }>;
  aboveFields?: ReactNode;
  belowFields?: ReactNode;
  belowButton?: ReactNode;
  /** Said when the back end has accepted. */
  successText?: string;
  /** Said in its place to whoever has stepped back meanwhile; a form of the settings says the same then. */
  lateSuccess?: Response;
  onFailure?: () => void;
  /** Why the request has failed, when no field of the form is there to show its own error. */
  describeFailure?: (error: unknown) => string;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    scroll: { flexGrow: 1 },
    content: { padding: dimensions.margin_m, gap: dimensions.margin_m },
    icon: { alignSelf: 'center', marginTop: dimensions.margin_m },
    button: { marginTop: dimensions.margin_s },
    different: {
      borderColor: colors.error_text,
      borderWidth: dimensions.border_s,
      borderRadius: dimensions.border_radius_regular,
    },
  });

/** The one frame of the forms of the Dokaro account. */
export function DokaroForm<Name extends string>({
  heading,
  button,
  settings,
  header,
  frame: Frame = Fragment,
  aboveFields,
  belowFields,
  belowButton,
  successText,
  lateSuccess = settings && { title: t('modal_saved'), subtitle: successText },
  onSuccess,
  onFailure,
  describeFailure = (error) => readFailure(error, []).reason,
  ...form
}: DokaroFormProps<Name>) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const toast = useRef<ToastHandle>(null);
  const successModal = useRef<BottomModalHandle>(null);
  const failureModal = useRef<BottomModalHandle>(null);
  const [refusal, setRefusal] = useState('');
  const navigation = useNavigation();
  const tellFailure = (reason: string) => {
    if (navigation.isFocused()) {
      toast.current?.show({ type: 'error', text2: reason });
      return;
    }
    // A toast would wait on a screen that the person has left.
    setRefusal(reason || t('toast_error'));
    failureModal.current?.open();
  };
  const { inputs, isRunning, submit } = useDokaroForm({
    ...form,
    staysOpen: Boolean(settings),
    onSend: () => toast.current?.hide(),
    onSuccess(typed) {
      if (settings) successModal.current?.open();
      else if (successText) toast.current?.show({ type: 'success', text2: successText });
      onSuccess?.(typed);
    },
    onFailure: onFailure ?? tellFailure,
    onLateSuccess: () => lateSuccess && showResponse(lateSuccess),
    onLateFailure: (error) => showResponse({ title: describeFailure(error) || t('toast_error'), isFailure: true }),
  });

  const screen = (
    <ScreenView fullScreen={!settings}>
      <KeyboardScrollView contentContainerStyle={styles.scroll}>
        {header || (settings ? <Header title={settings.title} /> : <TransparentHeader />)}
        <View style={styles.content}>
          {settings && (
            <CircleXXLarge backgroundColor={colors.light_blue} style={styles.icon}>
              <ThemeIcon
                icon={settings.icon}
                size={dimensions.icon_size_medium}
                color={readableColor(colors.general_2, colors.light_blue)}
              />
            </CircleXXLarge>
          )}
          <DokaroHeading text={heading} />
          <Frame>
            {aboveFields}
            {inputs.map(({ name, isDifferent, ...input }) => (
              <FloatingLabelInputCard key={name} {...input} style={isDifferent && styles.different} />
            ))}
            {belowFields}
            <FullButton title={button} onPress={submit} style={styles.button} />
          </Frame>
          {belowButton}
        </View>
      </KeyboardScrollView>
      {settings && <SuccessModal ref={successModal} title={t('modal_saved')} description={successText ?? ''} />}
      {settings && <FailureModal ref={failureModal} testID="FailureModal" text={refusal} />}
      <Toast ref={toast} />
      {isRunning && <Loading />}
    </ScreenView>
  );
  return settings ? screen : <BackgroundContainer inverted>{screen}</BackgroundContainer>;
}
