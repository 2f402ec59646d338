import { useState } from 'react';
import { Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useToolNames } from '@/texts/toolNames';
import { cn } from '@/ui/cn';
import { ClipIcon } from '@/ui/icons/ClipIcon';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { ImagePickerModal, type SheetRow } from './ImagePickerModal';
import { SingleImageInput } from './SingleImageInput';
import { usePickedUploads, type UploadSettings } from './usePickedUploads';

interface Props extends Omit<UploadSettings, 'replaces'> {
  /** A button, or a field with one picture. */
  type?: 'default' | 'singleImageInput';
  icon?: 'clip' | 'plus' | 'plus-filled' | 'text';
  /** Stands beside the clip; with the icon "text", alone. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  iconBackground?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  addPDFDisabled?: boolean;
  additionalBtn?: SheetRow[];
  /** The field's labels without and with a picture. */
  addLabel?: string;
  editLabel?: string;
  /** The address of the stored picture, until its owner's files are loaded. */
  editImage?: string;
}

function Face({ icon, text, textStyle }: Pick<Props, 'icon' | 'text' | 'textStyle'>) {
  if (icon === 'plus') return <Icon name="plus" size={30} color={theme.BUTTON_ICON} />;
  if (icon === 'plus-filled') return <Icon name="plus-circle" size={33} color={theme.BUTTON_ICON} />;
  return (
    <>
      {icon === 'clip' && <ClipIcon width={35} height={35} />}
      {text ? <Text className={cn('font-regular text-base', icon === 'text' ? 'text-link' : 'text-text')} style={textStyle}>{text}</Text> : null}
    </>
  );
}

/** Picks photos, films and documents, and uploads them at once for an `owner`, see `@/state/media/media`. `RenderAttachments` shows them. */
export function UploadMedia({
  type = 'default',
  icon = 'clip',
  text = '',
  textStyle,
  iconBackground,
  wrapperStyle,
  addPDFDisabled,
  additionalBtn,
  addLabel,
  editLabel,
  editImage,
  ...settings
}: Props) {
  const { filePicker } = useLanguage();
  const spoken = useToolNames();
  const [isOpen, setIsOpen] = useState(false);
  const isField = type === 'singleImageInput';
  const { stage, fromCamera, fromGallery, fromDocuments } = usePickedUploads({
    ...settings,
    addVideoDisabled: isField || settings.addVideoDisabled,
    replaces: isField,
  });
  const close = () => setIsOpen(false);
  const closeAnd = (pick: () => Promise<void>) => () => {
    close();
    return pick().catch((error: unknown) => console.warn('Error in Image === ', error));
  };
  const toggle = () => setIsOpen(!isOpen);

  return (
    <>
      {isField ? (
        <SingleImageInput owner={settings.owner} addLabel={addLabel} editLabel={editLabel} editImage={editImage} onPress={toggle} />
      ) : (
        <Touchable
          label={text || (settings.allFormats ? spoken('uploadDocument') : filePicker.takePicLabel)}
          onPress={toggle}
          className={cn('flex-row items-center rounded-full', icon === 'text' && 'self-start px-3')}
          styles={[{ backgroundColor: iconBackground }, wrapperStyle]}
        >
          <Face icon={icon} text={text} textStyle={textStyle} />
        </Touchable>
      )}
      <ImagePickerModal
        showModal={isOpen}
        onClose={close}
        onTakePhoto={closeAnd(fromCamera)}
        onTakeFromGallery={closeAnd(fromGallery)}
        onOpenDocumentPicker={isField ? undefined : closeAnd(fromDocuments)}
        addImageDisabled={settings.addPictureDisabled}
        addVideoDisabled={settings.addVideoDisabled}
        addPDFDisabled={addPDFDisabled}
        additionalBtn={additionalBtn}
      />
      {stage}
    </>
  );
}
