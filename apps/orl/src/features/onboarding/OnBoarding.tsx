/*
 * Shows slides about the new prices in a modal and decides who gets them. `useRepricing` fetches
 * the start of the package, compares it with a day from the feature flags and reads whether the
 * slides were closed before; then it turns on either the slides or the tip at the credits. The
 * owner holds the visible state and receives it through `setDisplayOnBoarding`. Closing stores
 * false, hides the slides and lets the tip show. The list writes its offset into `scrollX`, from
 * which the dots take their colours.
 */
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import type { TextKey } from '@orl/base/texts/t';
import { t } from '@orl/base/texts/t';
import { Tones } from '@orl/base/theme/Tones';
import { contractQuery } from '@orl/domain/contract/contractQuery';
import type { ContractData } from '@orl/domain/contract/Inventory';
import { useInventoryVariables } from '@orl/domain/contract/useInventoryVariables';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useAppStates } from '@orl/domain/session/AppStateProvider';
import { Button } from '@orl/kit/Button';
import type { IconName } from '@orl/kit/icon/glyphs';
import { useTessel } from '@tessel/theme';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PromptCard } from './PromptCard';
import { PromptModal } from './PromptModal';

interface Slide {
  id: number;
  picture: IconName;
  title: TextKey;
  description: TextKey;
  action: TextKey;
}

/**
 * Shown in this order. The last action reads differently because a press there closes the slides
 * instead of turning to another.
 */
const SLIDE_INFO: Slide[] = [
  {
    id: 1,
    picture: 'promotion',
    title: 'on_boarding_quartzo_repricing_slide_1_title',
    description: 'on_boarding_quartzo_repricing_slide_1_desc',
    action: 'on_boarding_cta_next',
  },
  {
    id: 2,
    picture: 'listings',
    title: 'on_boarding_quartzo_repricing_slide_2_title',
    description: 'on_boarding_quartzo_repricing_slide_2_desc',
    action: 'on_boarding_cta_next',
  },
  {
    id: 3,
    picture: 'dashboard',
    title: 'on_boarding_quartzo_repricing_slide_3_title',
    description: 'on_boarding_quartzo_repricing_slide_3_desc',
    action: 'on_boarding_cta_get_started',
  },
];

/** As wide as the card of a dialog, or the slides would drift with each turn. */
const useSlideWidth = () => useWindowDimensions().width - 2 * useTessel().spacing('x3');

interface Props {
  displayOnBoarding: boolean;
  setDisplayOnBoarding?: (isDisplayed: boolean) => void;
}

/** Explains the new prices to the agents who have them, until they close it. */
export function OnBoarding({ displayOnBoarding, setDisplayOnBoarding }: Props) {
  const list = useRef<FlatList<Slide>>(null);
  // The initialiser runs once, so the list and the dots share one value across all renders.
  const [scrollX] = useState(() => new Animated.Value(0));
  const width = useSlideWidth();
  const { setDisplayRemainingCreditsTooltip } = useAppStates();
  // Must run before the early return below: it is what turns the slides on while nothing is shown
  // yet.
  useRepricing(setDisplayOnBoarding);

  async function close() {
    const { crossListingOnBoardingSlidePromptedV2 } = StringifyAsyncStorage.KEY;
    // Stored before the state changes. A failed write is swallowed, so the agent can still get out
    // of the slides.
    await StringifyAsyncStorage.setItem(crossListingOnBoardingSlidePromptedV2, false).catch(
      () => {}, // then the next launch shows them again
    );
    setDisplayOnBoarding?.(false);
    setDisplayRemainingCreditsTooltip(true);
  }

  // With three slides, index 3 is past the end and closes them. No index below 0 arrives, as the
  // first slide has no back button. `getItemLayout` lets the list scroll to a slide that it has
  // not rendered yet.
  const turnTo = (index: number) =>
    index < SLIDE_INFO.length ? list.current?.scrollToIndex({ index, animated: true }) : close();

  if (!displayOnBoarding) return null;
  return (
    <PromptModal aria-label={t('on_boarding_quartzo_repricing_slide_1_title')} onClose={close}>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={SLIDE_INFO}
        keyExtractor={({ id }, position) => `${id}${position}`}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        onScroll={({ nativeEvent }) => scrollX.setValue(nativeEvent.contentOffset.x)}
        scrollEventThrottle={16}
        renderItem={({ item: { picture, title, description, action }, index }) => (
          <View style={[styles.slide, { width }]}>
            <Button iconStart="close_1" onPress={close} style={styles.close} />
            <PromptCard picture={picture} title={t(title)} description={t(description)}>
              <View style={styles.buttons}>
                {index > 0 && (
                  <Button.Outlined
                    title={t('on_boarding_cta_back')}
                    onPress={() => turnTo(index - 1)}
                    style={styles.button}
                  />
                )}
                <Button.Contained
                  title={t(action)}
                  onPress={() => turnTo(index + 1)}
                  style={styles.button}
                />
              </View>
            </PromptCard>
          </View>
        )}
      />
      <ScrollIndicator scrollX={scrollX} listData={SLIDE_INFO} />
      <View style={styles.end} />
    </PromptModal>
  );
}

const styles = StyleSheet.create({
  slide: { padding: 16 },
  close: { alignSelf: 'flex-end', width: 40 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
  end: { height: 24 },
});

interface ScrollIndicatorProps {
  /** How far the list has moved. */
  scrollX: Animated.Value;
  /**
   * The dots need only the ids, as keys; the position in the list decides the colour.
   */
  listData: { id: number }[];
}

/** A dot for each slide. They change their colours while a slide moves. */
function ScrollIndicator({ scrollX, listData }: ScrollIndicatorProps) {
  // Has to be the width the slides themselves get, or the colours would turn at other offsets than
  // the slides do.
  const width = useSlideWidth();
  return (
    <View style={scrollIndicatorStyles.row}>
      {listData.map(({ id }, position) => {
        // With slides 300 wide, the dot at position 1 has the range 0, 300, 600: dark at 300,
        // halfway between the colours at 150, and light at 0 and 600. Clamping keeps it light
        // beyond these ends.
        const backgroundColor = scrollX.interpolate({
          inputRange: [position - 1, position, position + 1].map((slide) => slide * width),
          outputRange: [Tones.line, Tones.ink2, Tones.line],
          extrapolate: 'clamp',
        });
        return <Animated.View key={id} style={[scrollIndicatorStyles.dot, { backgroundColor }]} />;
      })}
    </View>
  );
}

const scrollIndicatorStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 24 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** When the agent's package began: null without one, nothing until it is known. */
function useSubscriptionStart(isAsked: boolean) {
  const client = useGraphqlClient();
  const { inventoryVersion, subscriptionVersion, skipReadvertise } = useInventoryVariables();
  const [start, setStart] = useState<string | null>();
  useEffect(() => {
    // Without a question the start stays undefined, and `useRepricing` then must not wait for it.
    if (!isAsked) return;
    // Goes past the cache to the network. An answer without a subscription gives null, and so does
    // a failure, unless an earlier answer is known, which is kept. Either way the start is no
    // longer undefined, so the decision is not held up by an error.
    client
      .query<ContractData>({
        query: contractQuery,
        variables: { inventoryVersion, subscriptionVersion, skipReadvertise },
        fetchPolicy: 'network-only',
      })
      .then(
        ({ subscription }) => setStart(subscription?.[0]?.startDate ?? null),
        () => setStart((known) => known ?? null),
      );
  }, [client, inventoryVersion, subscriptionVersion, skipReadvertise, isAsked]);
  return start;
}

/**
 * Agents whose package began with the new prices see the slides first, and the tip at their credits
 * once those are closed. All others see the tip alone.
 */
function useRepricing(showSlides?: (isDisplayed: boolean) => void) {
  const { repricingActivation, repricingOnBoardingSubscriptionStartDate: firstDay } =
    useFeatureToggle().featureFlag ?? {};
  const { setDisplayRemainingCreditsTooltip } = useAppStates();
  const start = useSubscriptionStart(!!repricingActivation);
  // Compares strings, which is right only while both dates are written year first with padded
  // parts: '2024-03-01' >= '2024-02-15' holds. A package that began on the first day itself counts
  // too.
  const isConcerned = !!start && !!firstDay && start >= firstDay;
  // If the prices are not active, nothing is fetched and the answer is clear at once. Otherwise it
  // waits until the start is a date or null.
  const isKnown = !repricingActivation || start !== undefined;

  // An effect event, so it reads the values of the latest render without being a dependency of the
  // effect.
  const decide = useEffectEvent(async () => {
    const { crossListingOnBoardingSlidePromptedV2 } = StringifyAsyncStorage.KEY;
    // Only a stored false counts as closed; with nothing stored the slides are shown. Storage is
    // not read for agents who are not concerned.
    const wereClosed =
      !isConcerned ||
      (await StringifyAsyncStorage.getItem(crossListingOnBoardingSlidePromptedV2)) === false;
    // The slides and the tip get opposite values, so the tip waits for `close`.
    showSlides?.(!wereClosed);
    setDisplayRemainingCreditsTooltip(wereClosed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is decided anew when this changes
  useEffect(() => {
    // If the storage can't be read, neither value is set and both stay as they were.
    if (isKnown) decide().catch(() => {});
  }, [isKnown, isConcerned]);
}
