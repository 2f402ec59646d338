const fields = document.getElementsByTagName('textarea');
const fitted = new WeakMap<HTMLTextAreaElement, { value: string; clientWidth: number }>();

function fit(field: HTMLTextAreaElement) {
  const { value, clientWidth, style } = field;
  const last = fitted.get(field);
  const isTurned = clientWidth !== last?.clientWidth;
  if ((value === last?.value && !isTurned) || clientWidth === 0) return;
  fitted.set(field, { value, clientWidth });
  // Made small for a moment, it would let the page below jump: only a text that has become shorter needs that.
  if (isTurned || value.length <= last.value.length) style.height = '0';
  style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}

/** Lets text fields of several lines grow with their text in browsers that don't know `field-sizing`. React writes each new text into the page. */
export function growFields() {
  if (CSS.supports('field-sizing', 'content')) return;
  const fitAll = () => Array.from(fields).forEach(fit);
  const observer = new MutationObserver(fitAll);
  observer.observe(document.body, { childList: true, subtree: true });
  window.addEventListener('resize', fitAll); // a turned phone
  return () => {
    observer.disconnect();
    window.removeEventListener('resize', fitAll);
  };
}
