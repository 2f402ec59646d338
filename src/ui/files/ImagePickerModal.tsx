/*
 * Shows a dialog with one row for each source a file can come from, and a cancel row at the end.
 * It holds no state: the parent decides whether it is open, and the flags and optional handlers
 * decide which rows appear. The built-in rows just call their handler, while the additional ones
 * close the dialog first.
 */
import { Text , ScrollView } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';

export interface SheetRow {
  /**
   * Also serves as the React key among the additional rows, so it must be unique there.
   */
  text: string;
  iconName: IconName;
  onPress: () => unknown;
}

interface Props {
  showModal: boolean;
  onClose: () => void;
  onTakePhoto: () => unknown;
  onTakeFromGallery: () => unknown;
  /**
   * The row for documents needs this handler, and is still hidden by `addPDFDisabled`.
   */
  onOpenDocumentPicker?: () => unknown;
  addImageDisabled?: boolean;
  addVideoDisabled?: boolean;
  addPDFDisabled?: boolean;
  additionalBtn?: SheetRow[];
}

/**
 * Passes `onPress` on directly, with no delay in between, so that a picker opens within the press.
 */
const Row = ({ text, iconName, onPress }: SheetRow) => (
  <Touchable hasText onPress={onPress} className="min-h-field flex-row items-center justify-start gap-2.5 px-5 py-2">
    <Icon name={iconName} color={theme.ACTIVE_INPUT} />
    <Text className="shrink font-regular text-base text-button">{text}</Text>
  </Touchable>
);

/** Asks where a file comes from. The rows open the pickers of `@/platform/files/pickFiles` within the press, or browsers would refuse. */
export function ImagePickerModal({
  showModal,
  onClose,
  onTakePhoto,
  onTakeFromGallery,
  onOpenDocumentPicker,
  addImageDisabled = false,
  addVideoDisabled = false,
  addPDFDisabled = false,
  additionalBtn = [],
}: Props) {
  const { filePicker, btn } = useLanguage();
  const title = filePicker.takePicLabel;
  // The camera and gallery rows serve pictures and videos alike, so they go only when both are
  // disabled. With images disabled and videos allowed, `!(true && false)` is true and both rows
  // stay.
  const hasPictures = !(addImageDisabled && addVideoDisabled);
  return (
    <DialogFrame
      isOpen={showModal}
      title={title}
      header={<Text role="heading" aria-level={2} className="px-5 pb-2 pt-5 font-heading-bold text-lg text-text">{title}</Text>}
      onClose={onClose}
      className="w-[300px]"
    >
      <ScrollView className="shrink grow-0" contentContainerClassName="pb-2" keyboardShouldPersistTaps="handled">
        {hasPictures && <Row text={filePicker.uploadPicLabel} iconName="camera-outline" onPress={onTakePhoto} />}
        {hasPictures && <Row text={filePicker.selectPicLabel} iconName="image-outline" onPress={onTakeFromGallery} />}
        {onOpenDocumentPicker && !addPDFDisabled && (
          <Row text={filePicker.selectDocLabel} iconName="file-document-outline" onPress={onOpenDocumentPicker} />
        )}
        {additionalBtn.map(({ onPress, ...row }) => (
          <Row
            key={row.text}
            {...row}
            onPress={() => {
              // Closing comes first, so that whatever the row opens doesn't compete with this
              // dialog. Handlers of the built-in rows get no such help: closing is up to the
              // parent.
              onClose();
              return onPress();
            }}
          />
        ))}
        <Touchable hasText onPress={onClose} className="min-h-field px-5 py-2">
          <Text className="font-regular text-base text-text">{btn.cancelBtn}</Text>
        </Touchable>
      </ScrollView>
    </DialogFrame>
  );
}
