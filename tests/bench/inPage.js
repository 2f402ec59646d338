// Runs in the page before any script of the app.
const taps = new Map();
let longTasks = 0;
const soon = (delay) => new Promise((resolve) => setTimeout(resolve, delay));
const frame = () => new Promise(requestAnimationFrame);

new PerformanceObserver((list) => {
  for (const { interactionId, duration } of list.getEntries()) {
    if (interactionId) taps.set(interactionId, Math.max(duration, taps.get(interactionId) ?? 0));
  }
}).observe({ type: 'event', durationThreshold: 16 });
new PerformanceObserver((list) => (longTasks += list.getEntries().length)).observe({ type: 'longtask' });

window.bench = {
  /** When the text was on the screen, in milliseconds since the visit began. */
  async painted(text) {
    while (!document.getElementById('root')?.textContent.includes(text)) await frame();
    await frame();
    await soon(0);
    return performance.now();
  },

  /** How long each tap waited for its answer on the screen. What took less than a frame isn't in the list. */
  taps: () => [...taps.values()],
  forgetTaps: () => taps.clear(),

  /** Watches the rows for five seconds in which somebody scrolls. The frames on the screen are counted outside. */
  async watchScrolling(rowSelector) {
    const begin = performance.now();
    const seen = { blank: 0, rows: 0 };
    const seconds = () => (performance.now() - begin) / 1000;
    while (seconds() < 5) {
      await frame();
      const rows = [...document.querySelectorAll(rowSelector)].map((row) => row.getBoundingClientRect());
      const shown = rows.reduce((sum, { top, bottom }) => sum + Math.max(0, Math.min(bottom, innerHeight) - Math.max(top, 0)), 0);
      seen.rows = Math.max(seen.rows, rows.length);
      if (shown < innerHeight * 0.8) seen.blank++;
    }
    return { ...seen, seconds: seconds() };
  },

  /** What happens in a minute in which nobody touches the page. That a post is a minute older by then is no change. */
  async idle() {
    let changes = 0;
    const before = longTasks;
    const observer = new MutationObserver((list) => (changes += list.length));
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    await soon(60_000);
    return { changes, longTasks: longTasks - before };
  },
};
