import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { getKreiseById } from '@/api/kreise';
import { queryClient } from '@/api/queryClient';
import { reasonOf } from '@/state/reasonOf';
import { EmptyList } from '@/ui/lists/EmptyList';
import { TryAgain } from '@/ui/lists/TryAgain';
import { KreisFeed } from '@/ui/posts/KreisFeed';
import { BaseData } from './BaseData';
import { EmptyProfile } from './EmptyProfile';

export const MentoringPostsScreen = () => (
  <EmptyProfile>
    <BaseData>{({ newsKreise }) => (newsKreise ? <Posts kreiseId={newsKreise} /> : <EmptyList />)}</BaseData>
  </EmptyProfile>
);

function Posts({ kreiseId }: { kreiseId: string }) {
  const { data: kreis, error, refetch } = useQuery({
    queryKey: ['kreis', kreiseId],
    queryFn: async () => (await getKreiseById(kreiseId)).Data ?? null,
  }, queryClient);
  if (error && !kreis) return <TryAgain alone reason={reasonOf(error)} onPress={refetch} />;
  return (
    <View className="flex-1 bg-surface">
      <KreisFeed type="mentoring" kreiseId={kreiseId} kreis={kreis} />
    </View>
  );
}
