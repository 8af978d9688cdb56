/** A category of the content service. */
export interface CmsCategory {
  tid: string | number;
  name: string;
}
