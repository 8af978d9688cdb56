import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../buttons/FullButton';
import { useLatest } from '../hooks/useLatest';
import { ErrorMessage } from './ErrorMessage';
import { ErrorMessageStyles } from './ErrorMessageStyles';

const RETRY_DELAY = 2000;

export interface ConnectionErrorMessageProps {
  title?: string;
  subTitle?: string;
  buttonLabel?: string;
  showIcon?: boolean;
  /** Told true while the button's wait runs. */
  setLoading?: (isLoading: boolean) => void;
  /** Called after the wait, unless the person has left the screen; looks at the connection anew. */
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
  const navigation = use(NavigationContext);
  // After the wait it is the screen's latest callbacks that know whether the connection is back.
  const latest = useLatest(callbacks);
  const isWaiting = useRef(false);
  // The screen may show its spinner in place of the message, so the wait doesn't end with that.
  const retry = () => {
    if (isWaiting.current) return;
    isWaiting.current = true;
    latest.current.setLoading?.(true);
    setTimeout(() => {
      isWaiting.current = false;
      latest.current.setLoading?.(false);
      if (navigation && !navigation.isFocused()) return;
      latest.current.onConnectionCheck?.();
      latest.current.connectionState?.();
    }, RETRY_DELAY);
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
