import type { InterestEntry, UserProfile } from '@/api/UserProfile';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { interestText } from '@/ui/people/interestText';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { BerufHeading } from '../BerufHeading';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { SocialLink } from './SocialLink';
import { canAddLink, checkLinks, storedLinks, type EditedLink } from './socialLinks';
import { SonstigenInput } from './SonstigenInput';

const read = (user: UserProfile | null) => ({
  interests: user?.interessen ?? [],
  links: (user?.socialMedia ?? []).map(({ label = '', value = '' }): EditedLink => ({ label, value, custom: '' })),
});

export function ProfileSonstigen() {
  const { profileOther: texts, btn } = useLanguage();
  const { social_media: withLinks } = useAppSelector(selectCommonState);
  const { values, setValues, errors, setErrors, submitForm } = useProfileForm('interests', {
    read,
    write: ({ interests, links }) => ({ interessen: interests, socialMedia: storedLinks(links) }),
    validate: ({ links }) => (withLinks ? checkLinks(links, texts.socialMediaError) : {}),
  });
  const { interests, links } = values;
  const wrong = Array.isArray(errors.links) ? errors.links.map(String) : [];
  const last = interests.at(-1);
  const hasInterest = Boolean(last && interestText(last));
  const mayAddLink = canAddLink(links) || Boolean(wrong[links.length - 1]);

  const changeInterest = (place: number, titel: string) => {
    const changed = (entry: InterestEntry) => (typeof entry === 'string' ? titel : { ...entry, title: undefined, titel });
    void setValues((all) => ({ ...all, interests: all.interests.map((entry, index) => (index === place ? changed(entry) : entry)) }));
  };
  const changeLink = (place: number, change: Partial<EditedLink>) =>
    void setValues((all) => ({ ...all, links: all.links.map((link, index) => (index === place ? { ...link, ...change } : link)) }));
  const removeLink = (place: number) => {
    setErrors({ links: wrong.filter((_error, index) => index !== place) });
    void setValues({ interests, links: links.filter((_link, index) => index !== place) });
  };

  return (
    <TabPage>
      <BerufHeading title={texts.hobbiesLabel} />
      {interests.map((entry, place) => (
        <SonstigenInput
          key={place}
          value={interestText(entry)}
          onChangeHandler={(text) => changeInterest(place, text)}
          onRemoveItem={() => void setValues({ links, interests: interests.filter((_entry, index) => index !== place) })}
        />
      ))}
      <AddButton to={texts.hobbiesLabel} disabled={interests.length > 0 && !hasInterest} onPress={() => void setValues({ links, interests: [...interests, typeof last === 'string' ? '' : { titel: '' }] })} />
      {withLinks && (
        <>
          <BerufHeading title={texts.socialMediaLabel} />
          {links.map((link, place) => (
            <SocialLink key={place} link={link} error={wrong[place]} onChange={(change) => changeLink(place, change)} onRemove={() => removeLink(place)} />
          ))}
          <AddButton to={texts.socialMediaLabel} disabled={!mayAddLink} onPress={() => void setValues({ interests, links: [...links, { label: '', value: '', custom: '' }] })} />
        </>
      )}
      <ButtonBackground label={btn.saveBtn} disabled={!hasInterest && !mayAddLink} onPress={submitForm} />
    </TabPage>
  );
}
