import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorLog } from '../../core/Utils';
import { Header } from '../headers/Header';
import { ConnectionErrorMessage } from '../messages/ConnectionErrorMessage';
import { ServiceErrorMessage } from '../messages/ServiceErrorMessage';
import { ScreenView } from './ScreenView';

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center' } });

/** Thrown where the screen's module didn't arrive: in a browser it comes over the network. */
export class NotLoadedError extends Error {}

interface CatcherProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  children: ReactNode;
  /** What stands in the place of a part of a screen; a whole screen gets a way back. */
  fallback?: ReactNode;
}

class Catcher extends Component<CatcherProps, { failure?: { error: unknown } }> {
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
    return (
      <ScreenView>
        <Header />
        <View style={styles.content}>
          {failure.error instanceof NotLoadedError ? (
            <ConnectionErrorMessage onConnectionCheck={this.tryAgain} />
          ) : (
            <ServiceErrorMessage />
          )}
        </View>
      </ScreenView>
    );
  }
}

/** A navigator's `screenLayout`: a screen that fails while it draws takes nothing else of the app with it. */
export const ScreenErrorBoundary = ({ navigation, children, fallback }: CatcherProps) => (
  <Catcher navigation={navigation} fallback={fallback}>
    {children}
  </Catcher>
);
