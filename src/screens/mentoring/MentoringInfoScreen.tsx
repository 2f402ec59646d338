import { useQuery } from '@tanstack/react-query';
import { ScrollView } from 'react-native';
import { mentoringGetInfoPage } from '@/api/mentoring';
import { queryClient } from '@/api/queryClient';
import { reasonOf } from '@/state/reasonOf';
import { Loader } from '@/ui/frame/Loader';
import { EmptyList } from '@/ui/lists/EmptyList';
import { TryAgain } from '@/ui/lists/TryAgain';
import { HtmlPost } from '@/ui/words/HtmlPost';

export function MentoringInfoScreen() {
  const { data: content, error, isFetching, refetch } = useQuery({
    queryKey: ['mentoring page'],
    queryFn: async () => (await mentoringGetInfoPage()).content ?? '',
  }, queryClient);
  if (content) {
    return (
      <ScrollView contentContainerClassName="p-4" keyboardShouldPersistTaps="handled">
        <HtmlPost html={content} fontSize={16} />
      </ScrollView>
    );
  }
  if (isFetching) return <Loader isLoading />;
  return error ? <TryAgain alone reason={reasonOf(error)} onPress={refetch} /> : <EmptyList />;
}
