import { Button } from '@orl/kit/button';
import type { IconName } from '@orl/kit/icon';
import { StringifyAsyncStorage } from '@orl/shell/application';
import { useAppStates } from '@orl/shell/providers';
import { type TextKey, t } from '@orl/shell/texts';
import { useRef, useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PromptCard } from './PromptCard';
import { PromptModal } from './PromptModal';
import { ScrollIndicator } from './ScrollIndicator';
import { useRepricing } from './useRepricing';

interface Slide {
  id: number;
  picture: IconName;
  title: TextKey;
  description: TextKey;
  action: TextKey;
}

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

interface Props {
  displayOnBoarding: boolean;
  setDisplayOnBoarding?: (isDisplayed: boolean) => void;
}

/** Explains the new prices to the agents who have them, until they close it. */
export function OnBoarding({ displayOnBoarding, setDisplayOnBoarding }: Props) {
  const list = useRef<FlatList<Slide>>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const width = useWindowDimensions().width - 32;
  const { setDisplayRemainingCreditsTooltip } = useAppStates();
  useRepricing(setDisplayOnBoarding);

  async function close() {
    const { crossListingOnBoardingSlidePromptedV2 } = StringifyAsyncStorage.KEY;
    await StringifyAsyncStorage.setItem(crossListingOnBoardingSlidePromptedV2, false).catch(
      () => {}, // then the next launch shows them again
    );
    setDisplayOnBoarding?.(false);
    setDisplayRemainingCreditsTooltip(true);
  }

  const turnTo = (index: number) =>
    index < SLIDE_INFO.length ? list.current?.scrollToIndex({ index, animated: true }) : close();

  if (!displayOnBoarding) return null;
  return (
    <PromptModal onClose={close}>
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
