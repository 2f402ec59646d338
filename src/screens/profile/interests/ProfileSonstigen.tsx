import type { InterestEntry, UserProfile } from '@/api/UserProfile';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { BerufHeading } from '../BerufHeading';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { SocialLink } from './SocialLink';
import { canAddLink, checkLinks, storedLinks, type EditedLink } from './socialLinks';
import { SonstigenInput } from './SonstigenInput';

const read = (user: UserProfile | null) => ({
  interests: (user?.interessen ?? []).map(({ title, titel = title, ...further }): InterestEntry => ({ ...further, titel })),
  links: (user?.socialMedia ?? []).map(({ label = '', value = '' }): EditedLink => ({ label, value, custom: '' })),
});

/** Interests, and links to the member's pages in social networks. */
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
  const hasInterest = Boolean(interests.at(-1)?.titel);
  const mayAddLink = canAddLink(links) || Boolean(wrong[links.length - 1]);

  const changeInterest = (place: number, titel: string) =>
    void setValues((all) => ({ ...all, interests: all.interests.map((entry, index) => (index === place ? { ...entry, titel } : entry)) }));
  const changeLink = (place: number, change: Partial<EditedLink>) =>
    void setValues((all) => ({ ...all, links: all.links.map((link, index) => (index === place ? { ...link, ...change } : link)) }));
  const removeLink = (place: number) => {
    setErrors(wrong.some((error, index) => error && index !== place) ? { links: wrong.filter((_error, index) => index !== place) } : {});
    void setValues({ interests, links: links.filter((_link, index) => index !== place) });
  };

  return (
    <TabPage>
      <BerufHeading title={texts.hobbiesLabel} />
      {interests.map(({ titel = '' }, place) => (
        <SonstigenInput
          key={place}
          value={titel}
          onChangeHandler={(text) => changeInterest(place, text)}
          onRemoveItem={() => void setValues({ links, interests: interests.filter((_entry, index) => index !== place) })}
        />
      ))}
      <AddButton to={texts.hobbiesLabel} disabled={interests.length > 0 && !hasInterest} onPress={() => void setValues({ links, interests: [...interests, { titel: '' }] })} />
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
