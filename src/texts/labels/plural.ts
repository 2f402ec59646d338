export interface PluralLabel {
  /** For titles and headings of lists. */
  multi: string;
  /** For fields and sentences. */
  single: string;
}

export interface PluralLabelWithArticle extends PluralLabel {
  /** "this …", behind "message to" */
  singleArticle: string;
}

export function plural(multi: string, single?: string): PluralLabel;
export function plural(multi: string, single: string, singleArticle: string): PluralLabelWithArticle;
export function plural(multi: string, single = multi, singleArticle?: string) {
  return { multi, single, ...(singleArticle && { singleArticle }) };
}
