import { StyleSheet, View } from 'react-native';
import { WebViewBottomTabs } from './webview/WebViewBottomTabs';
import { WebViewScreen } from './webview/WebViewScreen';

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** A page of the web over the tabs, with a bar of its own. */
export const WebViewNavigation = () => (
  <View style={styles.screen}>
    <WebViewScreen />
    <WebViewBottomTabs />
  </View>
);
