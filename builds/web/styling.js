// The part of the styling library that a browser needs. The library itself would put a component of its own around each
// View and Text, and would bring every component of React Native into the first script.
import { createElement as create } from 'react';
import { ActivityIndicator, Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { plainElement } from './plainElements';

/** The others take no class names in a browser. */
const takingClasses = new Set([ActivityIndicator, Pressable, ScrollView, Text, TextInput, View]);
const styles = new Map();

/** The very same style for the same names: react-native-web knows again what it has seen. */
function styleOf(classes) {
  if (!styles.has(classes)) styles.set(classes, { $$css: true, [classes]: classes });
  return styles.get(classes);
}

function withStyles({ className, contentContainerClassName, ...props }) {
  if (className) props.style = props.style ? [props.style, styleOf(className)] : styleOf(className);
  if (contentContainerClassName) props.contentContainerStyle = [props.contentContainerStyle, styleOf(contentContainerClassName)];
  return props;
}

/** Goes between the app's elements and React's. */
export default function wrapJSX(jsx) {
  return (type, props, ...rest) => {
    const plain = plainElement(jsx, type, props, ...rest);
    if (plain) return plain;
    const isStyled = takingClasses.has(type) && (props?.className ?? props?.contentContainerClassName) !== undefined;
    return jsx(type, isStyled ? withStyles(props) : props, ...rest);
  };
}

/** What the library has its Babel plugin write in place of React's `createElement`. */
export const createInteropElement = wrapJSX(create);
