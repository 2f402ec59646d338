import { Suspense, useRef, type ComponentProps, type ReactNode } from 'react';
import { Text, View, type ScrollView, type TextInput } from 'react-native';
import { theme } from '@/platform/config';
import { focusAfterKey, leavesFocus } from '@/platform/fields/fieldFocus';
import { useLanguage } from '@/texts/LanguageContext';
import { EntryField } from '@/ui/fields/EntryField';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { RoundButton } from '@/ui/press/RoundButton';
import type { Writing } from './useWriting';

const NotSent = lazyScreen(async () => (await import('./NotSent')).NotSent);

interface Props extends Pick<ComponentProps<typeof UploadMedia>, 'icon' | 'additionalBtn'>, Pick<ComponentProps<typeof RenderAttachments>, 'survey'> {
  writing: Writing;
  placeholder: string;
  onSend: () => unknown;
  /** There is something else to send, such as a poll. */
  hasMore?: boolean;
  /** The button looks disabled, but can be pressed to learn why. */
  isOff?: boolean;
  /** Stands above the text, such as the comment that it answers. */
  children?: ReactNode;
}

/**
 * The bar for posts, comments and messages, with files that are uploaded at once. It stands at the lower end of a screen, as the
 * `bar` of `AboveKeyboard`. A draft outlives the screen, and comes back when it is refused.
 */
export function WritingBar({ writing, placeholder, onSend, icon = 'plus', additionalBtn, survey, hasMore = false, isOff = false, children }: Props) {
  const { post, btn } = useLanguage();
  const scroll = useRef<ScrollView>(null);
  const field = useRef<TextInput>(null);
  const { owner, text, isLong, hasFiles, isUploading, isSending, waiting, setText } = writing;
  const canSend = (text !== '' || hasFiles || hasMore) && !isUploading;
  const send = () => {
    focusAfterKey(field.current);
    return onSend();
  };

  return (
    <View className="w-full shrink gap-1 border-t border-surface bg-background px-2 py-2">
      {children}
      {waiting !== undefined && <Suspense><NotSent text={waiting} /></Suspense>}
      <RenderAttachments owner={owner} survey={survey} scrollRef={scroll} />
      <View className="flex-row items-end gap-1">
        <UploadMedia owner={owner} icon={icon} additionalBtn={additionalBtn} />
        <View className="flex-1">
          <EntryField
            ref={field}
            multiline
            value={text}
            onChangeText={setText}
            placeholder={placeholder}
            aria-label={placeholder}
            className="max-h-[95px] rounded-card"
          />
          {isLong && <Text role="alert" className="px-3 font-regular text-xs text-error">{post.longMessage}</Text>}
        </View>
        <RoundButton
          icon="send-outline"
          label={btn.sendBtn}
          size={44}
          className="self-end"
          disabled={!isOff && !canSend}
          isBusy={isSending}
          background={isOff ? theme.BACKGROUND_SECONDARY : undefined}
          onPress={send}
          {...leavesFocus}
        />
      </View>
    </View>
  );
}
