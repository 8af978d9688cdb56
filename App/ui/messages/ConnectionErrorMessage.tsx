import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../buttons/FullButton';
import { useLatest } from '../hooks/useLatest';
import { useWait } from '../hooks/useWait';
import { ErrorMessage } from './ErrorMessage';
import { ErrorMessageStyles } from './ErrorMessageStyles';

const RETRY_DELAY = 2000;

export interface ConnectionErrorMessageProps {
  title?: string;
  subTitle?: string;
  buttonLabel?: string;
  showIcon?: boolean;
  /** Told true while the button's wait runs; keep the message drawn meanwhile. */
  setLoading?: (isLoading: boolean) => void;
  /** Called after the wait; looks at the connection anew. */
  onConnectionCheck?: () => void;
  /** Called after `onConnectionCheck`. */
  connectionState?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ConnectionErrorMessage({
  title,
  subTitle,
  buttonLabel,
  showIcon,
  style,
  ...callbacks
}: ConnectionErrorMessageProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(ErrorMessageStyles);
  const wait = useWait();
  // After the wait it is the screen's latest callbacks that know whether the connection is back.
  const latest = useLatest(callbacks);
  const retry = async () => {
    latest.current.setLoading?.(true);
    const isOver = await wait(RETRY_DELAY);
    latest.current.setLoading?.(false);
    if (!isOver) return;
    latest.current.onConnectionCheck?.();
    latest.current.connectionState?.();
  };
  return (
    <View style={style}>
      <ErrorMessage
        icon={images.wifi_off}
        title={title ?? t('error_message')}
        description={subTitle ?? t('connection_error_description')}
        showIcon={showIcon}
      />
      <FullButton
        title={buttonLabel ?? t('connection_error_button')}
        onPress={retry}
        useSmallStyle
        style={styles.button}
      />
    </View>
  );
}
