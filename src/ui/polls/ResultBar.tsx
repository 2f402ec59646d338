import { View } from 'react-native';
import { GrowingBar, type GrowingBarProps } from '@/platform/frame/GrowingBar';

export const ResultBar = ({ height, ...bar }: GrowingBarProps & { height: number }) => (
  <View className="w-full overflow-hidden rounded-full bg-[#cccccc60]" style={{ height }}>
    <GrowingBar {...bar} />
  </View>
);
