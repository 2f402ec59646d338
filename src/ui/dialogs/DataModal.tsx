import { useWindowDimensions, View } from 'react-native';
import { PagedList, type Keyed, type PagedListProps } from '@/ui/lists/PagedList';
import { DialogFrame } from './DialogFrame';

interface Props<Item> extends PagedListProps<Item>, Keyed<Item> {
  modalTitle: string;
  modalHandler: () => void;
  /** About how many rows will come: the dialog has its final height from the start. */
  expected?: number;
}

const rowHeight = 92;

/** A dialog with a list of people, such as those who like something. */
export function DataModal<Item>({ modalTitle, modalHandler, expected = 0, ...list }: Props<Item>) {
  const { height } = useWindowDimensions();
  return (
    <DialogFrame title={modalTitle} onClose={modalHandler}>
      <View style={{ height: Math.min(Math.max(300, expected * rowHeight), height * 0.75) }}>
        <PagedList {...list} />
      </View>
    </DialogFrame>
  );
}
