import { Text, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { LinkedText } from '@/ui/words/LinkedText';
import { asterisks } from '@/ui/words/textPieces';

/** The announcement of an event: title, organiser, date and place in one text. */
function EventContent({ content }: { content: string }) {
  const { postContentComponent: labels } = useLanguage();
  const [title, organiser = '', date = '', place = ''] = content.split(';');
  return (
    <View>
      <Text selectable className="font-heading-bold text-sm text-text">{title}</Text>
      <Text selectable className="font-regular text-sm text-text">{labels.orginized} {organiser}</Text>
      <Text selectable className="font-regular text-sm text-text">{labels.date} {date}</Text>
      <Text selectable className="font-regular text-sm text-text">{labels.ort} {place}</Text>
    </View>
  );
}

export const PostContent = ({ post: { content = '', isEvent } }: { post: PostRecord }) =>
  isEvent ? (
    <EventContent content={content} />
  ) : (
    <LinkedText selectable shortLinks bold={asterisks} className="font-regular text-sm text-text">{content}</LinkedText>
  );
