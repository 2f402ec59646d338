import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser, selectUserIsLoading } from '@/state/users/users';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { answered } from '@/state/actions/watch';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';
import { ProfileScale } from './ProfileScale';

/** The frame of each tab. Its form is drawn once the own record has loaded. */
export function TabPage({ withScale = true, children }: { withScale?: boolean; children: ReactNode }) {
  const user = useAppSelector(selectUser);
  const isLoading = useAppSelector(selectUserIsLoading);
  const failure = useAppSelector(({ users }) => users.userFailed);
  const dispatch = useAppDispatch();
  const load = () => dispatch(answered(renewOwnRecord()));
  if (!user && failure) return <TryAgain alone reason={failure.reason} onPress={load} />;
  return (
    <View className="flex-1">
      {user && (
        <KeyboardScrollView contentContainerClassName="gap-6 px-4 pb-10 pt-4">
          {withScale && <ProfileScale />}
          {children}
        </KeyboardScrollView>
      )}
      <Loader isLoading={isLoading || !user} />
    </View>
  );
}
