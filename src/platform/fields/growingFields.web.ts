const fields = document.getElementsByTagName('textarea');
const fitted = new WeakMap<HTMLTextAreaElement, string>();

function fit(field: HTMLTextAreaElement) {
  const { value, clientWidth, style } = field;
  const last = fitted.get(field);
  if (value === last || clientWidth === 0) return;
  fitted.set(field, value);
  // Made small for a moment, it would let the page below jump: only a text that has become shorter needs that.
  if (value.length <= (last?.length ?? Infinity)) style.height = '0';
  style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}

/** Lets text fields of several lines grow with their text in browsers that don't know `field-sizing`. React writes each new text into the page. */
export function growFields() {
  if (CSS.supports('field-sizing', 'content')) return;
  const observer = new MutationObserver(() => Array.from(fields).forEach(fit));
  observer.observe(document.body, { childList: true, subtree: true });
  return () => observer.disconnect();
}
