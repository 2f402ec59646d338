const endOfRest = 80;
const untilDrawn = 100;

/** Scrolls to a row, once new rows are drawn. The last words before it stay visible. */
export const showRow = (whereItBegins: () => number, scrollTo: (top: number) => void) =>
  void setTimeout(() => scrollTo(Math.max(0, whereItBegins() - endOfRest)), untilDrawn);
