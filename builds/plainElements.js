// Most elements of a screen have class names and content, nothing else. react-native-web would check a hundred properties of
// each, and prepare for gestures and measuring. These go to the browser as they are. Their looks stand in global.css.
import { createElement as create, useContext } from 'react';
import { Text, View } from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';

const hasOnly = (names) => (props) => {
  for (const name in props) if (!names.has(name)) return false;
  return true;
};
const isPlainView = hasOnly(new Set(['className', 'children']));
const isPlainText = hasOnly(new Set(['className', 'children', 'selectable']));

const join = (own, given) => (given ? `${own} ${given}` : own);

/** Inside another text it's a part of its line. */
function PlainText({ className, children, selectable }) {
  const look = join(selectable ? 'plain-text readable-text' : 'plain-text', className);
  return useContext(IsInText) ? create('span', { className: join('inner-text', look) }, children) : create('div', { className: look, dir: 'auto' }, children);
}

/** The element for what is plain, or nothing. A text that holds more than words has to tell those inside of it. */
export function plainElement(jsx, type, props, ...rest) {
  if (type === View && isPlainView(props)) return jsx('div', { ...props, className: join('plain-view', props?.className) }, ...rest);
  if (type === Text && typeof props?.children === 'string' && isPlainText(props)) return jsx(PlainText, props, ...rest);
  return undefined;
}
