import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BouncesView } from '../lists/BouncesView';
import { ErrorMessage } from '../messages/ErrorMessage';
import { Loading } from '../messages/Loading';
import { ServiceErrorMessage } from '../messages/ServiceErrorMessage';
import { HtmlView } from '../texts/HtmlView';
import { ScreenView, type ScreenViewProps } from './ScreenView';

interface HtmlScreenProps extends Pick<ScreenViewProps, 'fullScreen' | 'useTransparentStatusBar'> {
  header: ReactNode;
  /** Stands over the text, and only with it. */
  heading?: ReactNode;
  html?: string | null;
  loading: boolean;
  isServiceError: boolean;
  /** Lies under the text. */
  children?: ReactNode;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    scroll: { flexGrow: 1 },
    text: { flexGrow: 1, margin: dimensions.margin_m },
    message: { flexGrow: 1, marginTop: dimensions.margin_xxl },
  });

/** A text of the university on a screen of its own. */
export function HtmlScreen({ header, heading, html, loading, isServiceError, children, ...frame }: HtmlScreenProps) {
  const styles = useStyles(getStyles);
  const Message = isServiceError ? ServiceErrorMessage : ErrorMessage;
  return (
    <ScreenView {...frame}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <BouncesView />
        {header}
        {html ? (
          <View style={styles.text}>
            {heading}
            <HtmlView data={html} />
          </View>
        ) : (
          !loading && <Message style={styles.message} />
        )}
        {children}
      </ScrollView>
      {loading && <Loading />}
    </ScreenView>
  );
}
