import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';
import { theme } from '@/platform/config';

const colour = theme.BUTTON_PRIMARY;

export const RefreshControl = (props: Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>) => (
  <SystemRefreshControl {...props} tintColor={colour} colors={colour ? [colour] : undefined} />
);
