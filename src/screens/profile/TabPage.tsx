import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { useAppSelector } from '@/state/store';
import { selectUserIsLoading } from '@/state/users/users';
import { Loader } from '@/ui/frame/Loader';
import { ProfileScale } from './ProfileScale';

/** What the tabs of the profile have in common. */
export function TabPage({ withScale = true, children }: { withScale?: boolean; children: ReactNode }) {
  const isLoading = useAppSelector(selectUserIsLoading);
  return (
    <View className="flex-1">
      <KeyboardScrollView contentContainerClassName="w-full max-w-[640px] gap-4 self-center px-4 pb-10 pt-4">
        {withScale && <ProfileScale />}
        {children}
      </KeyboardScrollView>
      <Loader isLoading={isLoading} />
    </View>
  );
}
