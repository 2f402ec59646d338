const fields = document.getElementsByTagName('textarea');
const fitted = new WeakMap<HTMLTextAreaElement, { value: string; clientWidth: number }>();

function fit(field: HTMLTextAreaElement) {
  const { value, clientWidth, style } = field;
  const last = fitted.get(field);
  const isTurned = clientWidth !== last?.clientWidth;
  if ((value === last?.value && !isTurned) || clientWidth === 0) return;
  fitted.set(field, { value, clientWidth });
  // The height is only reset for a shorter text: it makes the page below jump for a moment.
  if (isTurned || value.length <= last.value.length) style.height = '0';
  style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
}

/** Lets text fields of several lines grow in browsers without `field-sizing`. React writes each text into the page, which is how it is noticed. */
export function growFields() {
  if (CSS.supports('field-sizing', 'content')) return;
  const fitAll = () => Array.from(fields).forEach(fit);
  const observer = new MutationObserver(fitAll);
  observer.observe(document.body, { childList: true, subtree: true });
  window.addEventListener('resize', fitAll); // a phone may be turned
  return () => {
    observer.disconnect();
    window.removeEventListener('resize', fitAll);
  };
}
