import { Parser } from 'htmlparser2';

/** The alternative text of the first picture in the item's text. */
export function getImageAlt(item?: { 'content:encoded'?: string | null } | null) {
  const html = item?.['content:encoded'];
  if (!html) return undefined;
  let alt: string | undefined;
  const parser = new Parser({
    onopentag(name, attributes) {
      if (name !== 'img') return;
      alt = attributes.alt;
      parser.reset();
    },
  });
  parser.end(html);
  return alt;
}
