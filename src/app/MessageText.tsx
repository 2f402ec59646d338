import { Text, type StyleProp, type TextStyle } from 'react-native';
import { getConfig } from './config';
import { openLink } from '@/ui/openLink';

const { theme } = getConfig();
const marked = /(\d{2}\.\d{2}\.\d{4} \d{2}:\d{2}|https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])/;

/** A dialog's text: times stand out, web addresses can be pressed. */
export function MessageText({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text style={style}>
      {text.split(marked).map((piece, index) => {
        if (index % 2 === 0) return piece;
        if (!piece.startsWith('http')) return <Text key={index} className="font-bold" style={{ fontWeight: 'bold' }}>{piece}</Text>;
        return (
          <Text key={index} accessibilityRole="link" style={{ color: theme.LINK_COLOR, textDecorationLine: 'underline' }} onPress={() => void openLink(piece)}>
            {piece}
          </Text>
        );
      })}
    </Text>
  );
}
