import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorLog } from '../../core/Utils';
import { Header } from '../headers/Header';
import { ConnectionErrorMessage } from '../messages/ConnectionErrorMessage';
import { Loading } from '../messages/Loading';
import { ServiceErrorMessage } from '../messages/ServiceErrorMessage';
import { ScreenView } from './ScreenView';

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center' } });

/** Thrown where the screen's module didn't arrive: in a browser it comes over the network. */
export class NotLoadedError extends Error {}

function FailedScreen({ isNotLoaded, tryAgain }: { isNotLoaded: boolean; tryAgain: () => void }) {
  const [isWaiting, setIsWaiting] = useState(false);
  return (
    <ScreenView>
      <Header />
      <View style={styles.content}>
        {isNotLoaded ? (
          <ConnectionErrorMessage setLoading={setIsWaiting} onConnectionCheck={tryAgain} />
        ) : (
          <ServiceErrorMessage />
        )}
      </View>
      {isWaiting && <Loading />}
    </ScreenView>
  );
}

interface ScreenErrorBoundaryProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  children: ReactNode;
  /** What stands in the place of a part of a screen; a whole screen gets a way back. */
  fallback?: ReactNode;
}

/** A screen that fails while it draws takes nothing else of the app with it. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { failure?: { error: unknown } }> {
  state: { failure?: { error: unknown } } = {};
  private stopListening?: () => void;

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error } };
  }

  private tryAgain = () => this.setState({ failure: undefined });

  componentDidMount() {
    // Tabs stay alive: whoever comes back to one gets a new try.
    this.stopListening = this.props.navigation.addListener('focus', this.tryAgain);
  }

  componentDidCatch(error: unknown) {
    errorLog('Screen', error);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    if (this.props.fallback) return this.props.fallback;
    return <FailedScreen isNotLoaded={failure.error instanceof NotLoadedError} tryAgain={this.tryAgain} />;
  }
}
