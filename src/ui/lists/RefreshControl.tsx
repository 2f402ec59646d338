import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';
import { getConfig } from '@/platform/config';

const colour = getConfig().theme.BUTTON_PRIMARY;

/** Pull to refresh, for the `refreshControl` of any scroll view or list. */
export const RefreshControl = (props: Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>) => (
  <SystemRefreshControl {...props} tintColor={colour} colors={colour ? [colour] : undefined} />
);
