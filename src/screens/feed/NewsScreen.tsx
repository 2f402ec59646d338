import { View } from 'react-native';

export const NewsScreen = () => <View className="flex-1 bg-surface" />;
