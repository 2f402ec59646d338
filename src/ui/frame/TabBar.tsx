import { useEffect, useRef } from 'react';
import { ScrollView, Text, View, type LayoutRectangle } from 'react-native';
import { theme } from '@/platform/config';
import { ArrowKeys } from '@/platform/press/ArrowKeys';
import { useAppSelector, type RootState } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Badge } from '@/ui/press/Badge';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import type { ScreenEntry } from './ListedScreen';

export interface TabEntry extends ScreenEntry {
  title: (texts: LanguageDictionary) => string;
  /** Without it, each word begins with a capital letter. */
  asWritten?: boolean;
  /** A number behind the title, unless it is 0. */
  badge?: (state: RootState) => number;
  /** Whether the association has this tab. */
  offered?: (state: RootState) => boolean;
}

interface LabelProps {
  tab: TabEntry;
  index: number;
  isOpen: boolean;
  onPress: (index: number) => void;
  onPlaced: (index: number, place: LayoutRectangle) => void;
}

function TabLabel({ tab, index, isOpen, onPress, onPlaced }: LabelProps) {
  const texts = useLanguage();
  const count = useAppSelector((state) => tab.badge?.(state));
  return (
    <Touchable hasText role="tab" aria-selected={isOpen} onPress={() => onPress(index)} onLayout={({ nativeEvent }) => onPlaced(index, nativeEvent.layout)} className="px-3 pt-1">
      <View className="grow flex-row items-center gap-1">
        <Text className={cn('font-heading-bold text-sm text-text', !tab.asWritten && 'capitalize')}>{tab.title(texts)}</Text>
        <Badge count={count} />
      </View>
      <View className={cn('h-1', isOpen && 'bg-button')} />
    </Touchable>
  );
}

interface Props {
  tabs: readonly TabEntry[];
  index: number;
  onPress: (index: number) => void;
  /** Leads to the tab beside it, whose inner screens stay open. */
  onStep: (index: number) => void;
}

export function TabBar({ tabs, index, onPress, onStep }: Props) {
  const spoken = useSpokenNames();
  const list = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const open = useRef(index);

  const showLabel = () => {
    const place = places.current[open.current];
    if (place) list.current?.scrollTo({ x: place.x + (place.width - width.current) / 2 });
  };
  const onPlaced = (label: number, place: LayoutRectangle) => {
    places.current[label] = place;
    if (label === open.current) showLabel();
  };
  useEffect(() => {
    open.current = index;
    showLabel();
  }, [index]);

  const step = (direction: -1 | 1) => {
    const isThere = Boolean(tabs[index + direction]);
    return (
      <IconButton
        icon={direction < 0 ? 'chevron-left' : 'chevron-right'}
        size={36}
        label={spoken(direction < 0 ? 'previousTab' : 'nextTab')}
        color={isThere ? theme.BUTTON_ICON : '#ccc'}
        disabled={!isThere}
        onPress={() => onStep(index + direction)}
        className="opacity-100"
      />
    );
  };

  return (
    <View className="flex-row items-center border-b border-icon-background bg-background">
      {step(-1)}
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        className="flex-1"
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
          showLabel();
        }}
      >
        <ArrowKeys role="tablist" choose className="flex-row">
          {tabs.map((tab, place) => <TabLabel key={place} tab={tab} index={place} isOpen={place === index} onPress={onPress} onPlaced={onPlaced} />)}
        </ArrowKeys>
      </ScrollView>
      {step(1)}
    </View>
  );
}
