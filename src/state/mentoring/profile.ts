import type { MentoringProfile } from '@/api/mentoring';
import type { UserProfile } from '@/api/UserProfile';
import { config } from '@/platform/config';

export const profileOf = (user: Partial<UserProfile>): MentoringProfile => ({
  isMentor: user.isMentor ?? false,
  mentoringRegions: user.mentoringRegions ?? [],
  topics: user.topics ?? [],
  departments: user.departments ?? [],
  mentoringActive: user.mentoringActive ?? false,
  mentorPdf: user.mentorPdf ?? '',
  mentoringPolicyAccepted: user.mentoringPolicyAccepted ?? false,
});

export const canSave = ({ isMentor, mentoringRegions, topics, mentoringPolicyAccepted }: MentoringProfile, hasNoTopics = config.WUK_MENTORING) =>
  mentoringRegions.length > 0 && mentoringPolicyAccepted && (hasNoTopics || !isMentor || topics.length > 0);
