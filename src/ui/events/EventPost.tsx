import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { EventItem } from './EventItem';
import { formatDate } from './formatDate';

export const EventPost = ({ post: { event } }: { post: PostRecord }) =>
  event ? (
    <View className="px-4">
      <EventItem event={event} date={formatDate(event.startDate)} />
    </View>
  ) : null;
