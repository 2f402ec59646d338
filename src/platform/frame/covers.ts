/** What the system shows over the whole app at the moment, such as its browser: the ways to close it. */
export const covers = new Set<() => unknown>();

/** An iPhone's dialogs can't close as long as something above them still slides away: they would block the app for good. */
export const coverIsGone = () => new Promise<void>((resolve) => setTimeout(resolve, 700));

/** Before a link or push leads elsewhere, which nobody would see. */
export async function uncover() {
  if (covers.size === 0) return;
  covers.forEach((close) => close());
  await coverIsGone();
}
