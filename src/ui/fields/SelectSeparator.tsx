import { View } from 'react-native';

export const SelectSeparator = () => <View className="mx-2 h-px bg-[#ddd]" />;
