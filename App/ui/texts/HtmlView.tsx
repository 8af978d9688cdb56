import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { enterKeyOnLinks } from '../buttons/pressSupport';
import { lazyComponent } from '../lazyComponent';
import { ErrorBoundary } from '../messages/ErrorBoundary';

export interface HtmlViewProps {
  data?: string | null;
  /** Draws the text in the softer colour of the help pages. */
  helpHtml?: boolean;
  /** Names of tags to leave out. */
  ignoredTags?: string[];
  style?: StyleProp<ViewStyle>;
}

const HtmlContent = lazyComponent(() => import('./HtmlContent'), 'HtmlContent');

/** A text of the back end; its links open outside the app. */
export function HtmlView({ data, helpHtml = false, ignoredTags, style }: HtmlViewProps) {
  const [width, setWidth] = useState(0);
  return (
    <View {...enterKeyOnLinks} style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!!data && width > 0 && (
        <ErrorBoundary showIcon={false}>
          <HtmlContent html={data} width={width} helpHtml={helpHtml} ignoredTags={ignoredTags} />
        </ErrorBoundary>
      )}
    </View>
  );
}
