/*
 * Sends a new marking from a widget and tells how it went. MarkingsEditDay hands over a date and a
 * type, and send takes the add request made of them; while it runs, the form is told so and a
 * Loading is drawn with it. A failure leaves its toast in a ref, so that a later success can take
 * down that very toast.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { useChange } from '../../../ui/hooks/useChange';
import { useFocus } from '../../../ui/hooks/useFocus';
import { Loading } from '../../../ui/messages/Loading';
import { hideToast } from '../../../ui/messages/showToast';
import type { ToastOptions } from '../../../ui/messages/Toast';
import { MarkingsEditDay } from '../components/MarkingsEditDay';
import MarkingsActions, { MARKING_CHANGES } from '../markingsSlice';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ body: { marginHorizontal: dimensions.margin_m } });

/** Clocks the person in from the home screen. */
export function MarkingsAdd({ showToast }: WidgetProps) {
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  // A ref, since nothing drawn depends on it. It keeps the same object that showToast got, for
  // hideToast to be given later.
  const failure = useRef<ToastOptions>(undefined);
  const { send, isRunning: loadingEdit } = useChange({
    requests: MARKING_CHANGES,
    // With a connection the text is the general update_error; offline, the text2 handed in is
    // kept.
    tell({ type, text2 }) {
      failure.current = { type, text2: isConnected ? t('update_error') : text2 };
      showToast(failure.current);
    },
    // It would look like the outcome of this try.
    onSuccess: () => failure.current && hideToast(failure.current),
  });
  // Whoever comes back to the home screen finds the clock running, whatever was chosen before.
  const [visit, setVisit] = useState(0);
  // A new visit number changes the key below, so React mounts MarkingsEditDay afresh and drops its
  // state. The first opening is left out, as the form is new then anyway.
  useFocus((isOpening) => {
    if (!isOpening) setVisit((count) => count + 1);
  });
  return (
    <View style={styles.body}>
      <MarkingsEditDay
        key={visit}
        isWidget
        onPressSave={(date, type) => send(MarkingsActions.markingsAddRequest(date, type))}
        isSaving={loadingEdit}
      />
      {loadingEdit && <Loading />}
    </View>
  );
}
