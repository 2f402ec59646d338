import { LinkedText } from '@/ui/words/LinkedText';

const times = /(\d{2}\.\d{2}\.\d{4} \d{2}:\d{2})/g;

/** A dialog's text: times stand out, addresses can be pressed. */
export const MessageText = ({ text, className }: { text: string; className?: string }) => (
  <LinkedText bold={times} className={className}>{text}</LinkedText>
);
