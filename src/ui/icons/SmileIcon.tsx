import { View } from 'react-native';
import { VectorShape } from '@/platform/pictures/VectorShape';

const eye = (left: number) => `M${left} 24a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z`;
const face = [eye(18), eye(36), 'M21.5 37H38.5a1.5 1.5 0 0 1 0 3H21.5a1.5 1.5 0 0 1 0 -3Z'].join('');

export const SmileIcon = () => (
  <View className="h-[60px] w-[60px] items-center justify-center rounded-full border" style={{ backgroundColor: '#F6F6F6', borderColor: '#DCDCDC' }}>
    <VectorShape outline={face} area="0 0 60 60" width={60} height={60} color="#DCDCDC" />
  </View>
);
