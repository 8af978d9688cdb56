import { lazy, Suspense, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface HtmlViewProps {
  data?: string | null;
  /** Draws the text in the softer colour of the help pages. */
  helpHtml?: boolean;
  /** Names of tags to leave out. */
  ignoredTags?: string[];
  style?: StyleProp<ViewStyle>;
}

const load = () =>
  lazy(async () => {
    try {
      return await import('./HtmlContent');
    } catch (error) {
      // A browser may have lost the connection; whoever comes back to the text gets a new try.
      HtmlContent = load();
      throw error;
    }
  });
let HtmlContent = load();

/** A text of the back end; its links open outside the app. */
export function HtmlView({ data, helpHtml = false, ignoredTags, style }: HtmlViewProps) {
  const [width, setWidth] = useState(0);
  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!!data && width > 0 && (
        <Suspense>
          <HtmlContent html={data} width={width} helpHtml={helpHtml} ignoredTags={ignoredTags} />
        </Suspense>
      )}
    </View>
  );
}
