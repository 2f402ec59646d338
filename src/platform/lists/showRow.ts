const headersEnd = 80;
const untilDrawn = 100;

/** Goes to the first row, below the last words of the header, when what has just come is drawn. */
export const showFirstRow = (whereRowsBegin: () => number, scrollTo: (top: number) => void) =>
  void setTimeout(() => scrollTo(Math.max(0, whereRowsBegin() - headersEnd)), untilDrawn);
