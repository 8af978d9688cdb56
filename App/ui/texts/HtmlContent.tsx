import RenderHTML, {
  type CSSPropertyNameList,
  type DomVisitorCallbacks,
  type RenderersProps,
} from '@native-html/render';
import { useMemo } from 'react';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { secureAddress } from '../../platform/allowedLink';
import { openOutside } from '../openOutside';
import { TagStyles } from './TagStyles';

export interface HtmlContentProps {
  html: string;
  width: number;
  helpHtml: boolean;
  ignoredTags?: string[];
}

const SIZES_AND_FONTS: CSSPropertyNameList = ['height', 'width', 'fontFamily'];
// Texts are written for a white page.
const IGNORED_IN_DARK: CSSPropertyNameList = [...SIZES_AND_FONTS, 'color', 'backgroundColor'];

// Scripts and style sheets are never drawn; named here, their texts would be.
const LEFT_OUT = ['noscript', 'iframe', 'object', 'svg', 'video', 'audio'];

/** The renderer drops elements that it doesn't know, with their texts. */
const KNOWN_TAGS: Partial<Record<string, string>> = {
  button: 'span',
  center: 'div',
  details: 'div',
  font: 'span',
  form: 'div',
  label: 'span',
  nobr: 'span',
  summary: 'div',
};
const domVisitors: DomVisitorCallbacks = {
  onElement(element) {
    if (element.attribs.src) element.attribs.src = secureAddress(element.attribs.src);
    // Texts pasted from an office program have tags like "o:p".
    element.name = KNOWN_TAGS[element.name] ?? (element.name.includes(':') ? 'span' : element.name);
  },
};

const renderersProps: Partial<RenderersProps> = {
  a: { onPress: (_event, _address, { href }) => openOutside(href ?? '') },
};

/** The renderer is heavy: `HtmlView` loads it with the first text that is shown. */
export function HtmlContent({ html, width, helpHtml, ignoredTags }: HtmlContentProps) {
  const { isDark } = useTheme();
  const styles = useStyles(TagStyles);
  const source = useMemo(() => ({ html }), [html]);
  const leftOut = useMemo(() => [...LEFT_OUT, ...(ignoredTags ?? [])], [ignoredTags]);
  return (
    <RenderHTML
      source={source}
      contentWidth={width}
      computeEmbeddedMaxWidth={() => width}
      baseStyle={helpHtml ? styles.helpText : styles.detailText}
      tagsStyles={helpHtml ? styles.tagsHelpStyles : styles.tagsDetailStyles}
      classesStyles={styles.classesStyles}
      ignoredStyles={isDark ? IGNORED_IN_DARK : SIZES_AND_FONTS}
      ignoredDomTags={leftOut}
      systemFonts={styles.families}
      domVisitors={domVisitors}
      renderersProps={renderersProps}
    />
  );
}
