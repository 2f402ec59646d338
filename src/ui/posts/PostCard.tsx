import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { isSending } from '@/state/drafts/sending';
import { editOwner } from '@/state/news/editing';
import { isMe } from '@/state/session/me';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { EventPost } from '@/ui/events/EventPost';
import { EmailPost } from './EmailPost';
import { postDate } from './postDate';
import { RegularPost } from './RegularPost';
import { Sender } from './Sender';
import { Toolbar } from './Toolbar';

/** Long posts stay open while others are scrolled through. */
const expandedPosts = new Set<string>();

function useCollapsed(id: string) {
  const [collapsed, setCollapsed] = useState(() => !expandedPosts.has(id));
  const expand = () => {
    expandedPosts.add(id);
    setCollapsed(false);
  };
  return { collapsed, setCollapsed: expand };
}

interface Props {
  post: PostRecord;
  /** The circle whose feed shows the post. */
  kreiseId?: string;
  scrollToTop: () => void;
  showKreiseName?: boolean;
}

export function PostCard({ post, kreiseId, scrollToTop, showKreiseName = false }: Props) {
  const { post: texts } = useLanguage();
  const [busy, setBusy] = useState(false);
  // While a change is being saved, a second one would begin with the old text.
  const isChanging = useAppSelector((state) => isSending(state, editOwner(post._id)));
  const [what, date] = postDate(post);
  const body = { post, ...useCollapsed(post._id) };

  return (
    <View className={cn('mb-2 gap-3 rounded-card bg-background pb-3', post.pinToTop && 'border-[3px] border-touchable')}>
      <Sender
        sender={post.sender}
        date={date}
        dateLabel={texts[what]}
        kreiseName={showKreiseName ? post.kreise_name : undefined}
        kreiseId={post.post_type}
        pinToTop={post.pinToTop}
      >
        <Toolbar post={post} kreiseId={kreiseId} scrollToTop={scrollToTop} setLoading={setBusy} />
      </Sender>
      {post.isEvent ? (
        <EventPost post={post} />
      ) : post.isEmailPost ? (
        <EmailPost {...body} />
      ) : (
        <RegularPost {...body} isOwner={isMe(post.sender)} />
      )}
      {(busy || isChanging) && (
        <View className="absolute inset-0 z-10 items-center justify-center rounded-card bg-[#00000030]">
          <ActivityIndicator color={theme.BUTTON_SECONDARY} />
        </View>
      )}
    </View>
  );
}
