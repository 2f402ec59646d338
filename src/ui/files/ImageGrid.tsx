import { Text, useWindowDimensions, View } from 'react-native';
import { Picture } from '@/platform/pictures/Picture';
import { useSpokenNames } from '@/texts/spokenNames';
import { Touchable } from '@/ui/press/Touchable';

interface GridPicture {
  uri: string;
  thumb?: string;
}

/** The pictures that stand above each other, from left to right. The viewer shows those after the fifth. */
export const columnsOf = <Item,>(items: readonly Item[]): Item[][] =>
  (items.length <= 2 ? items.map((item) => [item]) : [items.slice(0, 1), items.slice(1, 3), items.slice(3, 5)]).filter(({ length }) => length > 0);

/** Up to five pictures that fill their box. A wide one in a narrow place loses its sides, but only on the screen. */
export function ImageGrid({ images, onPress }: { images: GridPicture[]; onPress: (index: number) => void }) {
  const spoken = useSpokenNames();
  const { width } = useWindowDimensions();
  const height = width * 0.5625;
  const columns = columnsOf(images.map((image, index) => ({ ...image, index })));
  const more = images.length - 5;
  return (
    <View className="flex-1 flex-row gap-px">
      {columns.map((column, place) => (
        <View key={place} className="flex-1 gap-px">
          {column.map(({ uri, thumb, index }) => (
            <Touchable
              key={index}
              label={`${spoken('picture')} ${index + 1}/${images.length}`}
              onPress={() => onPress(index)}
              className="flex-1 items-center overflow-hidden bg-background-primary"
            >
              <Picture address={uri} small={thumb} width={Math.max(width / columns.length, (height / column.length) * 1.5)} />
              {index === 4 && more > 0 && (
                <View className="absolute inset-0.5 items-center justify-center bg-[rgba(52,52,52,0.8)]">
                  <Text className="font-regular text-lg text-white">+{more}</Text>
                </View>
              )}
            </Touchable>
          ))}
        </View>
      ))}
    </View>
  );
}
