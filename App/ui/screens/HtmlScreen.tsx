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
  /** Follows the text, and stands there only with it. */
  ending?: ReactNode;
  /** There is nothing to show; what stands around the text may be enough. */
  isEmpty?: boolean;
  loading: boolean;
  isServiceError: boolean;
  /** What to tell in place of the text, when it is something else than that there is none. */
  message?: ReactNode;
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
export function HtmlScreen({
  header,
  heading,
  html,
  ending,
  isEmpty = !html,
  loading,
  isServiceError,
  message,
  children,
  ...frame
}: HtmlScreenProps) {
  const styles = useStyles(getStyles);
  const Message = isServiceError ? ServiceErrorMessage : ErrorMessage;
  const nothing = !loading && <Message style={styles.message} />;
  return (
    <ScreenView {...frame}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <BouncesView />
        {header}
        {message ||
          (isEmpty ? (
            nothing
          ) : (
            <View style={styles.text}>
              {heading}
              <HtmlView data={html} />
              {ending}
            </View>
          ))}
        {children}
      </ScrollView>
      {loading && <Loading />}
    </ScreenView>
  );
}
