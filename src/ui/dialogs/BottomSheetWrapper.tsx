import { Suspense, useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { Text, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Touchable, type Spoken } from '@/ui/press/Touchable';
import { BottomSheetContext, type BottomSheetContextValue, useBottomSheetContext } from './BottomSheetContext';

const BottomSheetPanel = lazyScreen(async () => (await import('./BottomSheetPanel')).BottomSheetPanel);

/**
 * A menu at the screen's lower edge:
 * <BottomSheetWrapper entry={post._id}>
 *   <BottomSheetWrapper.Trigger label={spoken('more')}>…</BottomSheetWrapper.Trigger>
 *   <BottomSheetWrapper.Modal>
 *     <BottomSheetWrapper.Section><BottomSheetWrapper.Button … /></BottomSheetWrapper.Section>
 *   </BottomSheetWrapper.Modal>
 * </BottomSheetWrapper>
 */
export function BottomSheetWrapper({ entry, children }: Pick<BottomSheetContextValue, 'entry'> & { children: ReactNode }) {
  const [open, setOpen] = useState(false);
  const value = { entry, open, onOpen: () => setOpen(true), onClose: () => setOpen(false) };
  return <BottomSheetContext value={value}>{children}</BottomSheetContext>;
}

type TriggerProps = Spoken & { children: ReactNode; style?: StyleProp<ViewStyle>; onPress?: (event: GestureResponderEvent) => void };

function BottomSheetTrigger({ style, onPress, ...rest }: TriggerProps) {
  const { onOpen } = useBottomSheetContext();
  const press = (event: GestureResponderEvent) => {
    onOpen();
    onPress?.(event);
  };
  return <Touchable {...rest} aria-haspopup="menu" styles={style} onPress={press} />;
}

/** A list that moves on may draw another entry in this place. The open menu still belongs to the entry that was tapped. */
function BottomSheetModal({ children }: { children: ReactNode }) {
  const { open, entry } = useBottomSheetContext();
  const [menu, draw] = useState<{ entry?: string; rows: ReactNode }>();
  if (menu ? menu.entry === entry && menu.rows !== children : open) draw({ entry, rows: children });
  useEffect(() => void BottomSheetPanel.prepare(), []);
  return (
    <Suspense>
      {menu && <BottomSheetPanel onGone={() => draw(undefined)}>{menu.rows}</BottomSheetPanel>}
    </Suspense>
  );
}

interface RowProps {
  label: string;
  icon: ReactElement;
  onPress: () => unknown;
}

/** The panel slides away before the action runs: it would cover a dialog that the action opens. */
function useAction(onPress: () => unknown) {
  const { onClose } = useBottomSheetContext();
  return async () => {
    onClose();
    await new Promise((resolve) => setTimeout(resolve, 500));
    await onPress();
  };
}

const SheetButton = ({ label, icon, onPress }: RowProps) => (
  <Touchable hasText onPress={useAction(onPress)} className="min-h-field flex-row items-center justify-start px-4 py-3">
    {icon}
    <Text className="ml-3 shrink font-heading text-base text-text">{label}</Text>
  </Touchable>
);

const SheetBoxButton = ({ label, icon, onPress }: RowProps) => (
  <Touchable hasText onPress={useAction(onPress)} className="w-full flex-1 items-center rounded-tile bg-surface px-2 py-3">
    {icon}
    <Text className="mt-1 text-center font-heading text-sm text-text">{label}</Text>
  </Touchable>
);

const SheetSection = ({ children }: { children: ReactNode }) => <View className="mb-3 overflow-hidden rounded-tile bg-surface">{children}</View>;

const SheetSeparator = () => <View className="h-px w-full bg-border opacity-30" />;

const SheetBoxContainer = ({ children }: { children: ReactElement[] }) => (
  <View className="mb-3 flex-row gap-3">
    {children.map((child, index) => (
      <View key={child.key ?? index} className="flex-1">{child}</View>
    ))}
  </View>
);

BottomSheetWrapper.Trigger = BottomSheetTrigger;
BottomSheetWrapper.Modal = BottomSheetModal;
BottomSheetWrapper.Button = SheetButton;
BottomSheetWrapper.BoxButton = SheetBoxButton;
BottomSheetWrapper.Section = SheetSection;
BottomSheetWrapper.Separator = SheetSeparator;
BottomSheetWrapper.BoxContainer = SheetBoxContainer;
