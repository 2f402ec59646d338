import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { skipCutOff } from '@/platform/press/skipCutOff';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Touchable } from '@/ui/press/Touchable';
import { collapsedHeight, type ContentType } from './collapsedHeight';

/** Strips that lie over each other and fade the text out. */
const veils = [0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.3, 0.35, 0.37, 0.4].map((opacity, place) => ({ opacity, height: 35 - place }));

interface Props {
  children: ReactNode;
  collapsed: boolean;
  handleCollapse: () => void;
  type: ContentType;
  /** Taken in any case. */
  minHeight?: number;
}

/** Shows the beginning of a long text, and a button to read on. */
export function CollapsedPost({ children, collapsed, handleCollapse, type, minHeight = 0 }: Props) {
  const { global } = useLanguage();
  const window = useWindowDimensions();
  const { html_preview_height } = useAppSelector(selectCommonState);
  const [height, setHeight] = useState(0);
  const limit = collapsedHeight(type, window, html_preview_height, minHeight);
  const isText = type === 'text';
  /** A short text isn't drawn again for another height. */
  const measured = (found: number) => setHeight((last) => (isText && Math.max(found, last) <= limit ? last : found));
  const isThere = isText || height > 1; // HTML is drawn a moment after its frame

  const frame = useRef<View>(null);
  const isCut = collapsed && height > limit;
  useEffect(() => (isCut ? skipCutOff(frame.current) : undefined), [isCut]);

  return (
    <View ref={frame} className="overflow-hidden web:overflow-clip" style={{ minHeight: isThere ? minHeight : limit, maxHeight: collapsed ? limit : undefined }}>
      <View onLayout={({ nativeEvent }) => measured(nativeEvent.layout.height)}>{children}</View>
      {isCut && (
        <>
          {veils.map((veil) => <View key={veil.height} className="pointer-events-none absolute inset-x-0 bottom-0 bg-background" style={veil} />)}
          <Touchable hasText onPress={handleCollapse} className="absolute inset-x-0 bottom-0 justify-end">
            <Text className="bg-background font-medium text-sm text-touchable">{global.showMore}</Text>
          </Touchable>
        </>
      )}
    </View>
  );
}
