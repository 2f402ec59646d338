import { useEffect, useRef, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import PagerView from 'react-native-pager-view';

export interface TabPagerProps {
  index: number;
  canSwipe: boolean;
  onSwipe: (index: number) => void;
  children: ReactElement[];
}

export function TabPager({ index, canSwipe, onSwipe, children }: TabPagerProps) {
  const pager = useRef<PagerView>(null);
  const [first] = useState(index);
  const isSwiping = useRef(false);
  useEffect(() => pager.current?.setPage(index), [index]);

  const arrive = (place: number) => {
    if (isSwiping.current && place !== index) onSwipe(place);
    isSwiping.current = false;
  };
  return (
    <PagerView
      ref={pager}
      style={{ flex: 1 }}
      initialPage={first}
      scrollEnabled={canSwipe}
      onPageScrollStateChanged={({ nativeEvent }) => {
        if (nativeEvent.pageScrollState === 'dragging') isSwiping.current = true;
      }}
      onPageSelected={({ nativeEvent }) => arrive(nativeEvent.position)}
    >
      {children.map((page) => <View key={page.key} collapsable={false}>{page}</View>)}
    </PagerView>
  );
}
