import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { SlidingMark } from '@/platform/frame/SlidingMark';
import { ArrowKeys } from '@/platform/press/ArrowKeys';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';

interface Props<Value> {
  values: readonly Value[];
  chosen: string;
  onChoose: (value: Value) => void;
  nameOf: (value: Value) => string;
  draw?: (value: Value, isChosen: boolean) => ReactNode;
  className: string;
}

/** Options side by side. `chosen` may be none of them. */
export function Choice<Value extends string>({ values, chosen, onChoose, nameOf, draw, className }: Props<Value>) {
  const place = values.findIndex((value) => value === chosen);
  return (
    <View className={cn('justify-center', className)}>
      <View className="absolute inset-x-0 h-8 overflow-hidden rounded-[10px] bg-surface">
        {place >= 0 && <SlidingMark count={values.length} index={place} color={theme.ACTIVE_INPUT} />}
      </View>
      <ArrowKeys role="tablist" choose className="flex-row">
        {values.map((value) => (
          <Touchable key={value} label={nameOf(value)} role="tab" aria-selected={value === chosen} onPress={() => onChoose(value)} className="flex-1 items-center">
            {draw ? draw(value, value === chosen) : (
              <Text numberOfLines={1} adjustsFontSizeToFit className={cn('font-medium text-sm web:text-[14px]', value === chosen ? 'text-white' : 'text-text')}>{nameOf(value)}</Text>
            )}
          </Touchable>
        ))}
      </ArrowKeys>
    </View>
  );
}
