import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { t } from '../../core/i18n/Translator';
import { errorLog } from '../../core/logs';
import { FullButton } from '../buttons/FullButton';
import { useOnChange } from '../hooks/useOnChange';
import { ConnectionErrorMessage } from './ConnectionErrorMessage';
import { Loading } from './Loading';
import { ServiceErrorMessage } from './ServiceErrorMessage';

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  button: { alignSelf: 'center' },
});

/** Thrown where a module didn't arrive: in a browser it comes over the network. */
export class NotLoadedError extends Error {}

interface MessageProps {
  tryAgain: () => void;
  showIcon?: boolean;
}

function NotLoadedMessage({ tryAgain, showIcon }: MessageProps) {
  const isConnected = useIsConnected();
  const [isWaiting, setIsWaiting] = useState(false);
  if (isConnected) {
    return (
      <>
        <ServiceErrorMessage showIcon={showIcon} />
        <FullButton title={t('error_retry_button')} onPress={tryAgain} useSmallStyle style={styles.button} />
      </>
    );
  }
  return (
    <>
      <ConnectionErrorMessage showIcon={showIcon} setLoading={setIsWaiting} onConnectionCheck={tryAgain} />
      {isWaiting && <Loading />}
    </>
  );
}

function OnReconnection({ tryAgain }: MessageProps) {
  useOnChange(useIsConnected(), (isConnected) => {
    if (isConnected) tryAgain();
  });
  return null;
}

export interface ErrorBoundaryProps {
  navigation?: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  children: ReactNode;
  /** False where the message stands among other content. */
  showIcon?: boolean;
  /** What stands in the place of the children, given the message that tells of the failure. */
  fallback?: (message: ReactNode) => ReactNode;
}

/** What fails while it renders takes nothing else with it, and gets a new try when the connection is back. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failure?: { error: unknown } }> {
  state: { failure?: { error: unknown } } = {};
  private stopListening?: () => void;

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error } };
  }

  private tryAgain = () => this.setState({ failure: undefined });

  componentDidMount() {
    // Tabs stay alive: whoever comes back to one gets a new try.
    this.stopListening = this.props.navigation?.addListener('focus', this.tryAgain);
  }

  componentDidCatch(error: unknown) {
    errorLog('Screen', error);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { failure } = this.state;
    const { children, showIcon, fallback = (message) => message } = this.props;
    if (!failure) return children;
    return (
      <>
        <OnReconnection tryAgain={this.tryAgain} />
        {fallback(
          <View style={styles.content}>
            {failure.error instanceof NotLoadedError ? (
              <NotLoadedMessage tryAgain={this.tryAgain} showIcon={showIcon} />
            ) : (
              <ServiceErrorMessage showIcon={showIcon} />
            )}
          </View>,
        )}
      </>
    );
  }
}
