import { Button } from '@vd/kit/button';
import { IntroTooltipView } from '@vd/kit/intro-tooltip-view';
import { OverlayLoadingView } from '@vd/kit/overlay-loading-view';
import { PageIndicator } from '@vd/kit/page-indicator';
import { Text } from '@vd/kit/text';
import { StoreProvider } from '@vd/state';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomView } from '.';

export const Footer = () => {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <BottomView
      isExpandedFooter={isExpanded}
      renderCollapsedContent={() => <Text type="bodyBold2">5 credits a day</Text>}
      renderExpandedContent={() => (
        <Text type="bodyRegular2">5 credits a day, for 7 days: 35 credits in all</Text>
      )}
    >
      <Button
        title={{ name: isExpanded ? 'Show less' : 'Show more' }}
        onPress={() => setExpanded(!isExpanded)}
      />
    </BottomView>
  );
};

export const Tip = () => (
  <StoreProvider>
    <IntroTooltipView title="Still available?" description="Tell buyers with one tap." />
  </StoreProvider>
);

export const Loading = () => (
  <View style={{ height: 120 }}>
    <Text>Under the loader</Text>
    <OverlayLoadingView />
  </View>
);

export const Pages = () => (
  <>
    <PageIndicator pages={3} progress={1} />
    <PageIndicator pages={3} progress={3} />
  </>
);
