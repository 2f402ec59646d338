/** How to close what the system shows above the app, such as its browser. */
export const covers = new Set<() => unknown>();

/** On an iPhone, a dialog must not close while something above it slides away: it would block the app for good. */
export const coverIsGone = () => new Promise<void>((resolve) => setTimeout(resolve, 700));

/** Closes all of it, so that a link or push leads to something visible. */
export async function uncover() {
  if (covers.size === 0) return;
  covers.forEach((close) => close());
  await coverIsGone();
}
