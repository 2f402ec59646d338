const endOfRest = 80;
const untilDrawn = 100;

/** Goes to a row, below the last words of what stands before it, when what has just come is drawn. */
export const showRow = (whereItBegins: () => number, scrollTo: (top: number) => void) =>
  void setTimeout(() => scrollTo(Math.max(0, whereItBegins() - endOfRest)), untilDrawn);
