import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useTessel } from '@tessel/theme';
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { type ReactElement, useCallback, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { Lead } from '../model';
import { LeadCardView } from './card/LeadCardView';
import { LeadSectionHeader } from './LeadSectionHeader';
import { LeadsFooter } from './LeadsFooter';
import { NewLeadsPrompt } from './NewLeadsPrompt';
import { isLead, type LeadRow, rowsOf } from './rowsOf';
import { type News, useArrivals } from './useArrivals';
import { useFollowedScroll } from './useFollowedScroll';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

interface Props {
  news: News;
  /** How much of the list the bar above it covers. */
  inset: number;
  /** Follows how far the list is scrolled. */
  offset: SharedValue<number>;
  header: ReactElement;
  onPress: (lead: Lead) => void;
  onScroll: ScrollHandler;
  onScrollEndDrag: ScrollHandler;
}

const keyOf = (row: LeadRow) => (isLead(row) ? row.leadId : row.title);
const typeOf = (row: LeadRow) => (isLead(row) ? 'lead' : 'section');

/** The leads in their sections. Their cards are recycled. */
export const LeadCards = observer(
  ({ news, inset, offset, header, onPress, onScroll, onScrollEndDrag }: Props) => {
    const { leads } = useStore();
    const { spacing } = useTessel();
    const listRef = useRef<FlashListRef<LeadRow>>(null);
    useFollowedScroll(listRef, offset);
    const { data } = leads;
    const arrivals = useArrivals(
      listRef,
      useMemo(() => rowsOf(data), [data]),
      news,
    );

    const renderItem = useCallback(
      ({ item }: ListRenderItemInfo<LeadRow>) =>
        isLead(item) ? (
          <LeadCardView lead={item} onPress={onPress} />
        ) : (
          <LeadSectionHeader {...item} />
        ),
      [onPress],
    );

    return (
      <>
        <FlashList
          ref={listRef}
          data={arrivals.rows}
          renderItem={renderItem}
          keyExtractor={keyOf}
          getItemType={typeOf}
          ListHeaderComponent={header}
          ListFooterComponent={<LeadsFooter />}
          contentContainerStyle={{ paddingTop: inset, paddingBottom: spacing('x14') }}
          progressViewOffset={inset}
          refreshing={leads.isRefreshing}
          onRefresh={leads.refreshLeads}
          onEndReached={leads.loadMoreLeads}
          onEndReachedThreshold={1}
          scrollEventThrottle={16}
          onScroll={(event) => {
            arrivals.onScroll(event);
            onScroll(event);
          }}
          onScrollEndDrag={onScrollEndDrag}
          {...arrivals.touches}
        />
        {news.isPromptVisible && <NewLeadsPrompt onPress={arrivals.showNewest} />}
      </>
    );
  },
);
