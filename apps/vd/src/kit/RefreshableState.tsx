import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import type { PropsWithChildren } from 'react';
import { RefreshControl, ScrollView } from 'react-native';

export interface Refreshable {
  onRefresh: () => void;
  refreshing?: boolean;
}

/** What the list shows in the place of listings can be pulled down just like them. */
export const RefreshableState = ({
  id,
  onRefresh,
  refreshing = false,
  children,
}: PropsWithChildren<Refreshable & { id?: string }>) => (
  <ScrollView
    {...injectViewId(id)}
    refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    contentContainerStyle={useTheme().noListings.page}
  >
    {children}
  </ScrollView>
);
