import type { ReactNode } from 'react';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { EmptyList } from '@/ui/lists/EmptyList';

/** Shows its content only to members with a mentoring profile. */
export function EmptyProfile({ children }: { children: ReactNode }) {
  const { tabNames } = useLanguage().mentoring;
  const user = useAppSelector(selectUser);
  return user?.mentoringPolicyAccepted && user.mentoringRegions?.length ? children : <EmptyList title={tabNames.tabDeactivated} />;
}
