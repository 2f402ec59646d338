import '../../src/global.css';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { WindowedList } from '../../src/platform/lists/WindowedList';

const rows = Array.from({ length: 5000 }, (_, index) => `Row ${index} ${'with more or less text '.repeat((index * 7) % 9)}`);

/** The app's own list with nothing in it but text. */
const LongList = () => (
  <View className="flex-1">
    <WindowedList
      items={rows}
      keyOf={(row) => row}
      renderItem={(row) => (
        <View testID="row" className="border-b border-border p-4">
          <Text className="font-regular text-text">{row}</Text>
        </View>
      )}
    />
  </View>
);

registerRootComponent(LongList);
