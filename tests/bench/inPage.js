// Runs in the page before any script of the app.
let answers = [];
let longTasks = 0;
const soon = (delay) => new Promise((resolve) => setTimeout(resolve, delay));
const frame = () => new Promise(requestAnimationFrame);
const painted = () => frame().then(() => soon(0));

for (const type of ['click', 'keydown']) {
  const wait = async ({ timeStamp }) => {
    await painted();
    answers.push(performance.now() - timeStamp);
  };
  addEventListener(type, wait, { capture: true });
}
new PerformanceObserver((list) => (longTasks += list.getEntries().length)).observe({ type: 'longtask' });

window.bench = {
  /** When the text was on the screen, in milliseconds since the visit began. */
  async painted(text) {
    while (!document.getElementById('root')?.textContent.includes(text)) await frame();
    await painted();
    return performance.now();
  },

  /** How long each tap and key since the last question waited for the next frame, in milliseconds. */
  answers() {
    const all = answers;
    answers = [];
    return all;
  },

  /** Watches the rows while somebody scrolls. The frames on the screen are counted outside. */
  async watchScrolling(rowSelector, milliseconds) {
    const begin = performance.now();
    const seen = { blank: 0, rows: 0 };
    while (performance.now() - begin < milliseconds) {
      await frame();
      const rows = [...document.querySelectorAll(rowSelector)].map((row) => row.getBoundingClientRect());
      const shown = rows.reduce((sum, { top, bottom }) => sum + Math.max(0, Math.min(bottom, innerHeight) - Math.max(top, 0)), 0);
      seen.rows = Math.max(seen.rows, rows.length);
      if (shown < innerHeight * 0.8) seen.blank++;
    }
    return { ...seen, seconds: (performance.now() - begin) / 1000 };
  },

  /** What happens while nobody touches the page. That a post is a minute older by then is no change. */
  async idle(milliseconds) {
    let changes = 0;
    const before = longTasks;
    const observer = new MutationObserver((list) => (changes += list.length));
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    await soon(milliseconds);
    return [longTasks - before, changes];
  },
};
