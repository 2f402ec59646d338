import { Icon } from '@/ui/icons/Icon';

export const BackArrowIcon = () => <Icon name="arrow-left" size={31} color="#2B8FBB" />;
