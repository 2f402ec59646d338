/*
 * Lists the details of a unit in a fixed order, each as an input or as text, as canEdit decides.
 * An input keeps its own text and reports each change, and the leaving of the field, to the shared
 * texts. The website stands outside that list and is shown as a link without an input.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { ZorvelRecord } from '@/api/zorvel';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { TextLink } from '@/ui/press/TextLink';
import { storedText, type ZorvelField } from './zorvelFields';
import type { ZorvelTexts } from './useZorvelTexts';

interface Props {
  unit: ZorvelRecord;
  texts: ZorvelTexts;
  /** The fields that can be edited now. */
  canEdit: (field: ZorvelField) => boolean;
}

export function ZorvelDetails({ unit, texts, canEdit }: Props) {
  const { zorvelScreen: labels } = useLanguage();
  // The order here is the order on the page. Some labels differ from the field names:
  // 'organization' is shown as the meeting days and 'address' as the street.
  const fields: [ZorvelField, string][] = [
    ['email', labels.email],
    ['locationName', labels.locationName],
    ['establishmentDate', labels.establishmentDate],
    ['organization', labels.meetingDays],
    ['address', labels.street],
    ['zipCode', labels.zipCode],
    ['city', labels.city],
    ['country', labels.country],
  ];
  return (
    <View className="gap-3">
      {fields.map(([field, label]) => {
        // Asked before the value is looked at, so that an empty field can be filled in. For a
        // reader an empty one is left out together with its label.
        if (canEdit(field)) return <DetailInput key={field} field={field} label={label} texts={texts} />;
        const value = storedText(unit, field);
        if (!value) return null;
        // Only the email becomes a link in this list: 'a@b' leads to 'mailto:a@b'.
        return <Detail key={field} label={label} value={value} address={field === 'email' ? `mailto:${value}` : undefined} />;
      })}
      {unit.website ? <Detail label={labels.website} value={unit.website} address={unit.website} /> : null}
    </View>
  );
}

function DetailInput({ field, label, texts }: { field: ZorvelField; label: string; texts: ZorvelTexts }) {
  // Read once, at the mount. From then on the state leads, so a record that arrives later doesn't
  // replace what is being typed.
  const [value, setValue] = useState(() => texts.valueOf(field));
  const type = (text: string) => {
    setValue(text);
    // The state above redraws only this input; texts has to be told as well, or the change would
    // stay in the field.
    texts.change(field, text);
  };
  return (
    <Input
      label={label}
      placeholder={label.replace(/:$/, '')}
      value={value}
      onChangeText={type}
      onBlur={() => texts.leave(field)}
      {...(field === 'email' && { keyboardType: 'email-address', autoCapitalize: 'none' })}
    />
  );
}

/**
 * Without an address the value is plain text, which can still be selected.
 */
const Detail = ({ label, value, address }: { label: string; value: string; address?: string }) => (
  <View>
    <Text className="font-medium text-sm text-muted">{label}</Text>
    <Text selectable className="font-regular text-base text-text">{address ? <TextLink address={address}>{value}</TextLink> : value}</Text>
  </View>
);
