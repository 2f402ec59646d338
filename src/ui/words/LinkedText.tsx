import { Text, type TextProps } from 'react-native';
import { TextLink } from '@/ui/press/TextLink';
import { textPieces } from './textPieces';

interface Props extends Omit<TextProps, 'children'> {
  children: string | null | undefined;
  /** The parts to print in bold, such as `asterisks` in posts. */
  bold?: RegExp;
  /** Shows https://www.example.org/ as "example.org". */
  shortLinks?: boolean;
}

const shorten = (link: string) => link.replace(/^https?:\/\//i, '').replace(/^www\./i, '').replace(/\/$/, '');

export const LinkedText = ({ children, bold, shortLinks = false, ...look }: Props) => (
  <Text {...look}>
    {textPieces(children ?? '', bold).map(({ text, bold: isBold, address }, place) => {
      if (address) return <TextLink key={place} address={address}>{shortLinks ? shorten(text) : text}</TextLink>;
      return isBold ? <Text key={place} className="font-bold">{text}</Text> : text;
    })}
  </Text>
);
