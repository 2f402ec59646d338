import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import type { ChatMessage } from '@/state/chat/chatActions';
import { useLanguageContext } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { LinkedText } from '@/ui/words/LinkedText';
import { LinkPreview } from '@/ui/words/LinkPreview';
import { openLink } from '@/ui/words/openLink';
import { timeAgo } from '@/ui/words/timeAgo';
import { useNow } from '@/ui/words/useNow';
import { MessageAttachments } from './MessageAttachments';
import { useLinks } from './useLinks';

interface Props {
  message: ChatMessage;
  /** Spoken before this message and those that follow. Others see the author by the side. */
  author?: string;
}

function Bubble({ message, author, isSent = false, isWaiting = false, children }: Props & { isSent?: boolean; isWaiting?: boolean; children?: ReactNode }) {
  const { langId } = useLanguageContext();
  const spoken = useSpokenNames();
  const { msg = '', time, attachments, isDisabledLinkPreview } = message;
  const link = useLinks(isDisabledLinkPreview ? '' : msg).at(-1);
  const age = useNow((now) => timeAgo(time, now, langId));
  return (
    <View className={cn('max-w-[300px] px-3 py-1.5', isSent ? 'items-end self-end' : 'items-start self-start')}>
      {author ? <Text numberOfLines={1} className="absolute h-px w-px">{author}</Text> : null}
      <View className={cn('max-w-full gap-1 rounded-card px-3 py-2', isSent ? 'rounded-br-none bg-surface' : 'rounded-bl-none bg-background-primary')}>
        <MessageAttachments attachments={attachments} />
        {link && <LinkPreview url={link} handleOpenLink={openLink} />}
        {msg ? <LinkedText selectable className={cn('font-regular text-sm', isSent ? 'text-black' : 'text-text')}>{msg}</LinkedText> : null}
      </View>
      <View className="flex-row items-center gap-1">
        {isWaiting ? (
          <View role="img" aria-label={spoken('onItsWay')} className="h-4 justify-center"><Icon name="clock-outline" size={14} color={theme.TEXT_SECONDARY} /></View>
        ) : (
          <Text className="font-regular text-xs text-muted">{age}</Text>
        )}
        {children}
      </View>
    </View>
  );
}

export const ReceivedMessage = (props: Props) => <Bubble {...props} />;

/** Shows a clock instead of the time until the database has the message. */
export const SentMessage = (props: Props & { isWaiting?: boolean }) => (
  <Bubble isSent {...props}>
    {props.message.read === 1 && (
      <>
        <Text className="font-regular text-xs text-muted">- gelesen</Text>
        <Icon name="eye-outline" size={16} color="#688fb5" />
      </>
    )}
  </Bubble>
);
