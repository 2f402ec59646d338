declare module 'linkify-it' {
  interface Match {
    /** "" for an address that was written without a scheme. */
    schema: string;
    index: number;
    lastIndex: number;
    text: string;
    url: string;
  }
  export default class LinkifyIt {
    constructor(schemas?: Record<string, null>);
    tlds(list: string[], keepOld?: boolean): this;
    match(text: string): Match[] | null;
  }
}
