/*
 * Draws a header and, centred in the space below it, a translated message. The header's title
 * comes from the parameters of the route.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../core/i18n/Translator';
import { Header } from '../ui/headers/Header';
import { ErrorMessage } from '../ui/messages/ErrorMessage';
import { ScreenView } from '../ui/screens/ScreenView';

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center' } });

/**
 * Each level may be absent, also the parameters as a whole; the header then simply gets no title.
 */
type MenuRoute = RouteProp<{ screen: { webview?: { title?: string } } | undefined }>;

/** Stands in for a screen that this version of the app doesn't have. */
export function NotAvailableScreen() {
  const title = useRoute<MenuRoute>().params?.webview?.title;
  return (
    <ScreenView>
      <Header title={title} />
      <View style={styles.content}>
        <ErrorMessage title={t('service_not_in_version')} />
      </View>
    </ScreenView>
  );
}
