import { useState } from 'react';
import { Text, View } from 'react-native';
import { joinAddress } from '@/api/address';
import { environment } from '@/platform/environment';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { Checkbox } from '@/ui/fields/Checkbox';
import { encodePath } from '@/ui/files/encodePath';
import { PDFModal } from '@/ui/files/PDFModal';
import { PlaceLink } from '@/ui/press/PlaceLink';

/** The values that mentors and mentees agree on, the same in all associations. */
const values = joinAddress(environment.PUBLIC_FILES ?? '', encodePath('documents/werte/Werteverständnis.pdf'));

interface Props {
  isAccepted: boolean;
  onChange: () => void;
  /** Members of the programme can't take back their consent. */
  disabled: boolean;
}

export function PolicyBox({ isAccepted, onChange, disabled }: Props) {
  const { rules1, rules2, rules3 } = useLanguage().mentoring.profile;
  const words = rules2.trim();
  const [before, after] = rules2.split(words); // some languages have blanks around the link
  const [isReading, setIsReading] = useState(false);
  return (
    <View className="flex-row items-center gap-2">
      <Checkbox spokenName={`${rules1}${rules2}${rules3}`} isChecked={isAccepted} setIsChecked={onChange} disabled={disabled} />
      <Text onPress={disabled ? undefined : onChange} className={cn('shrink py-2 font-regular text-base', disabled ? 'text-muted' : 'text-text')}>
        {rules1}{before}
        <PlaceLink onPress={() => setIsReading(true)} className="text-link underline">{words}</PlaceLink>
        {after}{rules3}
      </Text>
      <PDFModal showModal={isReading} modalHandler={() => setIsReading(false)} uri={values} />
    </View>
  );
}
