import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorLog } from '../../core/Utils';
import { ConnectionErrorMessage } from './ConnectionErrorMessage';
import { Loading } from './Loading';
import { ServiceErrorMessage } from './ServiceErrorMessage';

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } });

/** Thrown where a module didn't arrive: in a browser it comes over the network. */
export class NotLoadedError extends Error {}

function FailureMessage({ isNotLoaded, tryAgain }: { isNotLoaded: boolean; tryAgain: () => void }) {
  const [isWaiting, setIsWaiting] = useState(false);
  return (
    <>
      <View style={styles.content}>
        {isNotLoaded ? (
          <ConnectionErrorMessage setLoading={setIsWaiting} onConnectionCheck={tryAgain} />
        ) : (
          <ServiceErrorMessage />
        )}
      </View>
      {isWaiting && <Loading />}
    </>
  );
}

export interface ErrorBoundaryProps {
  navigation?: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  children: ReactNode;
  /** With another value the children get a new try. */
  attempt?: unknown;
  /** What stands in the place of the children, given the message that tells of the failure. */
  fallback?: (message: ReactNode) => ReactNode;
}

/** What fails while it draws takes nothing else of the app with it. */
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

  componentDidUpdate({ attempt }: ErrorBoundaryProps) {
    if (this.state.failure && attempt !== this.props.attempt) this.tryAgain();
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { failure } = this.state;
    const { children, fallback = (message) => message } = this.props;
    if (!failure) return children;
    return fallback(<FailureMessage isNotLoaded={failure.error instanceof NotLoadedError} tryAgain={this.tryAgain} />);
  }
}
