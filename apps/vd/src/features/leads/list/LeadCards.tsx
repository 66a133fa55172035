import { pauseForClosing } from '@platform/presses/pauseForClosing';
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { Button } from '@tessel/button';
import { ChevronUpSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { Lead } from '@vd/domain/lead/Lead';
import type { LeadSection } from '@vd/domain/lead/leadSections';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { observer } from 'mobx-react-lite';
import {
  memo,
  type ReactElement,
  type RefObject,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { type SharedValue, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import type { useNewLeads } from '../new-leads/useNewLeads';
import { LeadCardView } from './card/LeadCardView';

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

interface LeadSectionHeaderProps {
  title?: string;
  sectionIndex: number;
}

/** The name of a section, under a line unless it is the first. */
const LeadSectionHeader = memo(({ title = '', sectionIndex }: LeadSectionHeaderProps) => {
  const { color, spacing } = useTessel();
  return (
    <View style={{ paddingHorizontal: spacing('x4') }}>
      {sectionIndex > 0 && (
        <View style={[styles.separator, { borderColor: color('border/active/secondary') }]} />
      )}
      <Text
        typography="label/s"
        color="text/active/secondary"
        role="heading"
        style={{ paddingVertical: spacing('x2') }}
        {...injectViewId('leads-section-title')}
      >
        {title}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({ separator: { borderTopWidth: 1, marginTop: 8 } });

type News = ReturnType<typeof useNewLeads>;

/** How far down the newest lead is still in view. */
const nearTop = 40;
/** How long an agent is told of a lead that is in view anyway, in milliseconds. */
const duration = 5000;

/**
 * Lets new leads appear at the top at once, but moves nothing under a finger, nor under an agent who
 * reads further down. The prompt leads to them.
 */
function useArrivals(
  listRef: RefObject<FlashListRef<LeadRow> | null>,
  rows: LeadRow[],
  { isPromptVisible, hidePrompt }: News,
) {
  const isAtTop = useRef(true);
  const [isTouched, setTouched] = useState(false);
  const steadyRows = useRef(rows);
  if (!isTouched) steadyRows.current = rows;

  const announce = useEffectEvent(() => {
    if (!isAtTop.current) return undefined;
    // The first lead of a day comes with a section of its own, above all that is in view.
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    const timeout = setTimeout(hidePrompt, duration);
    return () => clearTimeout(timeout);
  });
  useEffect(() => (isPromptVisible ? announce() : undefined), [isPromptVisible]);

  return {
    rows: steadyRows.current,
    showNewest() {
      pauseForClosing(); // the prompt goes, and a lead lies beneath
      hidePrompt();
      // On a long way up, the list breaks an animation off.
      listRef.current?.scrollToOffset({ offset: 0, animated: false });
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const wasAtTop = isAtTop.current;
      isAtTop.current = nativeEvent.contentOffset.y <= nearTop;
      if (isAtTop.current && !wasAtTop && isPromptVisible) hidePrompt();
    },
    touches: {
      onTouchStart: () => setTouched(isAtTop.current),
      onTouchEnd: () => setTouched(false),
      onTouchCancel: () => setTouched(false),
    },
  };
}

/** Tells how far a list is scrolled, without a detour through the script. */
function useFollowedScroll<Row>(
  listRef: RefObject<FlashListRef<Row> | null>,
  offset: SharedValue<number>,
) {
  const scrollView = useAnimatedRef<ScrollView>();
  useLayoutEffect(() => {
    const view = listRef.current?.getNativeScrollRef();
    if (view) scrollView(view);
    return () => offset.set(0);
  }, [listRef, scrollView, offset]);
  useScrollOffset(scrollView, offset);
}

/** Tells at the end of the list whether more leads are on the way, or could not be had. */
const LeadsFooter = observer(() => {
  const { leads } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  if (!leads.isFetchMore && !leads.isPageMissing) return null;
  return (
    <View style={{ alignItems: 'center', padding: spacing('x4') }}>
      {leads.isFetchMore ? (
        <Loader />
      ) : (
        <>
          <Text typography="body/xs">{formatMessage({ id: 'lead.more_failed' })}</Text>
          <Button type="link" onPress={() => leads.fetchLeads()}>
            <Button.Text>{formatMessage({ id: 'netinfo.btn.try.again' })}</Button.Text>
          </Button>
        </>
      )}
    </View>
  );
});

/** Leads to an enquiry that has come in above what the agent looks at. */
function NewLeadsPrompt({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View aria-live="polite" style={[newLeadsPromptStyles.place, { bottom: spacing('x4') }]}>
      <Button onPress={onPress} {...injectViewId('new-leads-prompt')}>
        <Button.Icon>
          <ChevronUpSmallOutline />
        </Button.Icon>
        <Button.Text>{formatMessage({ id: 'leads.new_lead' })}</Button.Text>
      </Button>
    </View>
  );
}

const newLeadsPromptStyles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
});

interface SectionRow {
  title: string;
  sectionIndex: number;
}

type LeadRow = SectionRow | Lead;

const isLead = (row: LeadRow): row is Lead => 'leadId' in row;

/** The sections as one list, each after its title. */
const rowsOf = (sections: LeadSection[]): LeadRow[] =>
  sections.flatMap(({ title, data }, sectionIndex) => [{ title, sectionIndex }, ...data]);
