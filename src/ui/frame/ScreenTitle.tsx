import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';
import { config } from '@/platform/config';
import { oncePainted } from '@/platform/device/painted';
import { nameThePage, screenOpened } from '@/platform/frame/screenOpened';

const { APP_FULL_NAME } = config;

interface Props extends Pick<TextProps, 'onPress' | 'numberOfLines'> {
  children?: string;
  className: string;
}

/** The heading of a screen. It is spoken when the screen opens, and names the browser's page. */
export function ScreenTitle({ children: name, ...look }: Props) {
  const heading = useRef<Text>(null);
  const isOpen = useIsFocused();
  useEffect(() => {
    if (isOpen) return oncePainted(() => nameThePage(name ? `${name} – ${APP_FULL_NAME}` : APP_FULL_NAME));
  }, [isOpen, name]);
  useLayoutEffect(() => (isOpen ? screenOpened(heading.current) : undefined), [isOpen]);

  return (
    <Text ref={heading} role="heading" aria-level={1} aria-label={name ? undefined : APP_FULL_NAME} {...look}>
      {name}
    </Text>
  );
}
