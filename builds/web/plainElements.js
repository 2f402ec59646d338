// Most elements of a screen have a look and content, nothing else. react-native-web would check a hundred properties of each,
// and prepare for gestures and measuring. These go to the browser as they are. Their looks stand in global.css.
import { createElement as create, useContext } from 'react';
import { Text, View } from 'react-native';
import inBrowser from 'react-native-web/dist/exports/StyleSheet';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';

const shared = ['className', 'style', 'children', 'id', 'testID', 'aria-label', 'aria-live'];
const hasOnly = (...names) => {
  const known = new Set([...shared, ...names]);
  return (props) => {
    for (const name in props) if (!known.has(name)) return false;
    return true;
  };
};
const isPlainView = hasOnly('onLayout');
const isPlainText = hasOnly('selectable', 'numberOfLines', 'adjustsFontSizeToFit');
const isPlace = hasOnly('role', 'onPress', 'onKeyDown');

const hearing = new WeakMap();
const sizes = new ResizeObserver((changes) => {
  for (const { target } of changes) {
    const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = target;
    hearing.get(target)?.({ nativeEvent: { layout: { x, y, width, height } } });
  }
});
const tellSize = (onLayout) => (element) => {
  hearing.set(element, onLayout);
  sizes.observe(element);
  return () => sizes.unobserve(element);
};

/** What the browser gets. A style given by itself counts more than the class names. */
function plainProps(own, { className, style, testID, onLayout, ...props }) {
  const [classes, look] = style ? inBrowser(style) : [];
  if (testID) props['data-testid'] = testID;
  if (onLayout) props.ref = tellSize(onLayout);
  if (look) props.style = look;
  props.className = [...own, className, classes].filter(Boolean).join(' ');
  return props;
}

const isWord = (child) => typeof child !== 'object' || child === null;
const isWords = (children) => (Array.isArray(children) ? children.every(isWord) : isWord(children));

/** Inside another text it's a part of its line. */
function PlainText({ selectable, numberOfLines, adjustsFontSizeToFit: _forPhones, ...props }) {
  const isInner = useContext(IsInText);
  const holdsWords = isWords(props.children);
  // In one piece: where the browser has translated the page, React can neither change nor remove one of several.
  if (holdsWords && Array.isArray(props.children)) props.children = props.children.filter((word) => typeof word !== 'boolean').join('');
  const own = ['plain-text', isInner && 'inner-text', selectable && 'readable-text', numberOfLines && (numberOfLines > 1 ? 'few-lines' : 'one-line')];
  const given = numberOfLines > 1 ? { ...props, style: [{ WebkitLineClamp: numberOfLines }, props.style] } : props;
  if (isInner) return create('span', plainProps(own, given));
  const text = create('div', { ...plainProps(own, given), dir: 'auto' });
  return holdsWords ? text : create(IsInText, { value: true }, text);
}

/** Words inside a text that lead to another place of the app. */
const pressable = ({ onPress, ...props }) => ({
  ...props,
  tabIndex: 0,
  onClick(event) {
    event.stopPropagation();
    onPress(event);
  },
});

/** The element for what is plain, or nothing. */
export function plainElement(jsx, type, props, ...rest) {
  if (type === View && isPlainView(props)) return jsx('div', plainProps(['plain-view'], props ?? {}), ...rest);
  if (type === Text && isPlainText(props)) return jsx(PlainText, props, ...rest);
  if (type === Text && props.role === 'link' && props.onPress && isPlace(props)) return jsx(PlainText, pressable(props), ...rest);
  return undefined;
}
