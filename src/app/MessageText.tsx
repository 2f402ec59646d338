import { Text } from 'react-native';
import { TextLink } from '@/ui/TextLink';

const marked = /(\d{2}\.\d{2}\.\d{4} \d{2}:\d{2}|https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])/;

function piece(text: string, index: number) {
  if (index % 2 === 0) return text;
  if (text.startsWith('http')) return <TextLink key={index} address={text}>{text}</TextLink>;
  return <Text key={index} className="font-bold">{text}</Text>;
}

/** A dialog's text: times stand out, web addresses can be pressed. */
export const MessageText = ({ text, className }: { text: string; className?: string }) => (
  <Text className={className}>{text.split(marked).map(piece)}</Text>
);
