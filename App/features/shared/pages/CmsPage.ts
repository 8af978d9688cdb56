/** A text that the university publishes; the body is HTML. */
export interface CmsPage {
  title?: string | null;
  body?: string | null;
}
