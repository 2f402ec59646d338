import { Suspense, useState, type RefObject } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useMedia } from '@/state/media/useMedia';
import { useLanguage } from '@/texts/LanguageContext';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { ColumnDocument, ColumnImage, ColumnVideo, RowAttachment } from './attachmentTiles';
import { DeleteButton } from './DeleteButton';

const PhotoGrid = lazyScreen(async () => (await import('./PhotoGrid')).PhotoGrid);

interface Props {
  owner: string;
  /** "column" has tiles that can be dragged into another order, "row" a line for each file. */
  viewType?: 'column' | 'row';
  /** The poll of the post, shown beside the files in the column view. */
  survey?: { surveyAdded: boolean; showModal: () => void; deleteSurvey: () => void };
  /** The ScrollView around the tiles: it must not scroll while a photo is dragged. */
  scrollRef?: RefObject<ScrollView | null>;
  /** The same for a parent that is no ScrollView. */
  onDrag?: (isDragged: boolean) => void;
}

/** The files that a member attaches, also while they are uploaded. Each can be removed. */
export const RenderAttachments = ({ viewType = 'column', ...rest }: Props) => (viewType === 'row' ? <Rows owner={rest.owner} /> : <Tiles {...rest} />);

function Rows({ owner }: { owner: string }) {
  const media = useMedia(owner);
  return (
    <View className="w-[90%]">
      {(['documents', 'images', 'videos'] as const).flatMap((type) =>
        media[type].map((file, i) => <RowAttachment key={file.key} owner={owner} type={type} file={file} i={i} />),
      )}
    </View>
  );
}

/** In points. More files are scrolled, which leaves room for the keyboard. */
const heightOf = (others: number, photos: number) => Math.min(100 * (Math.ceil(others / 3) + Math.ceil(photos / 3)), 400);

function PollTile({ owner, showModal, deleteSurvey }: Pick<Props, 'owner'> & NonNullable<Props['survey']>) {
  const { surveys } = useLanguage();
  return (
    <View className="h-[90px] w-1/3 p-[5px]">
      <Touchable hasText onPress={showModal} className="h-20 items-center rounded-[5px] bg-surface">
        <Icon name="poll" size={40} color={theme.ACTIVE_INPUT} />
        <Text className="font-regular text-xs text-active">{surveys.createModalTitle}</Text>
      </Touchable>
      <DeleteButton owner={owner} type="survey" i={0} name={surveys.createModalTitle} deleteSurvey={deleteSurvey} />
    </View>
  );
}

function Tiles({ owner, survey, scrollRef, onDrag }: Omit<Props, 'viewType'>) {
  const { documents, videos, images } = useMedia(owner);
  const [isDragged, setIsDragged] = useState(false);
  const others = documents.length + videos.length + (survey?.surveyAdded ? 1 : 0);
  if (others + images.length === 0) return null;

  const drag = (starts: boolean) => {
    setIsDragged(starts);
    onDrag?.(starts);
    scrollRef?.current?.setNativeProps?.({ scrollEnabled: !starts }); // browsers have no `setNativeProps`, and need none
  };
  const photos = (
    <View className="flex-row flex-wrap">
      {images.map((file, i) => (
        <View key={file.key} className="w-1/3">
          <ColumnImage owner={owner} file={file} i={i} />
        </View>
      ))}
    </View>
  );
  return (
    <View className="w-full max-w-[420px] shrink" style={{ height: heightOf(others, images.length) }}>
      <ScrollView scrollEnabled={!isDragged} keyboardShouldPersistTaps="handled">
        <View className="flex-row flex-wrap">
          {documents.map((file, i) => <ColumnDocument key={file.key} owner={owner} file={file} i={i} />)}
          {videos.map((file, i) => <ColumnVideo key={file.key} owner={owner} file={file} i={i} />)}
          {survey?.surveyAdded && <PollTile owner={owner} {...survey} />}
        </View>
        {images.length > 1 ? (
          <ErrorBoundary fallback={() => photos}>
            <Suspense fallback={photos}>
              <PhotoGrid owner={owner} images={images} onDrag={drag} />
            </Suspense>
          </ErrorBoundary>
        ) : (
          photos
        )}
      </ScrollView>
    </View>
  );
}
