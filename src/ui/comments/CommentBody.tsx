import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AnyComment } from '@/api/CommentRecord';
import { theme } from '@/platform/config';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { confirm } from '@/ui/dialogs/confirm';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { Sender } from '@/ui/posts/Sender';
import { RoundButton } from '@/ui/press/RoundButton';
import { LinkedText } from '@/ui/words/LinkedText';

interface Props {
  comment: AnyComment;
  /** Runs once the member has agreed. Without it there is no cross. */
  onDelete?: () => Promise<unknown>;
  deleteQuestion?: string;
  polls?: ReactNode;
  /** Buttons, in a line at the end. */
  children: ReactNode;
}

/** What all comments have, on posts and on events, and the replies too. */
export function CommentBody({ comment, onDelete, deleteQuestion, polls, children }: Props) {
  const { post, btn } = useLanguage();
  const spoken = useSpokenNames();
  const user = useAppSelector(selectUser);
  const { commenter, time, content, images, videos, documents } = comment;
  const known = commenter === user?._id ? user : undefined;
  const author = typeof commenter === 'string' ? (known ?? { _id: commenter }) : commenter;

  const remove = async () => {
    if (await confirm({ title: deleteQuestion ?? post.deleteComment, confirm: btn.ok, dismiss: btn.cancelBtn })) await onDelete?.();
  };

  return (
    <View className="gap-3 py-3">
      <Sender sender={author} date={time} size={60}>
        {onDelete && (
          <RoundButton icon="close" size={30} color={theme.BUTTON_SECONDARY} background={theme.BACKGROUND_SECONDARY} label={spoken('remove')} onPress={remove} />
        )}
      </Sender>
      {content ? <LinkedText selectable className="px-4 font-regular text-sm text-text">{content}</LinkedText> : null}
      {polls}
      <AttachmentsGallery images={images} videos={videos} documents={documents} />
      <View className="flex-row items-center gap-2 px-4">{children}</View>
    </View>
  );
}
