import { useTranslate } from '@core/i18n';
import { useScreenEnd } from '@core/navigation';
import { Tabs } from '@tessel/tabs';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { MarketTab } from '../competitors/MarketTab';
import { type SelectedTabId, TAB_IDS } from '../constants';
import { LCATranslation } from '../LCATranslation';
import { selectedTabIdAtom } from '../state';
import { UnifiedLPIOverviewTab } from '../statistics/UnifiedLPIOverviewTab';

const tabIds = Object.values(TAB_IDS);

/** There are no recommendations yet. */
const RecommendationsTab = () => null;

const contents: Record<SelectedTabId, ComponentType> = {
  [TAB_IDS.MARKET]: MarketTab,
  [TAB_IDS.RECOMMENDATIONS]: RecommendationsTab,
  [TAB_IDS.STATISTICS]: UnifiedLPIOverviewTab,
};

/** The market around the listing, and its own numbers. */
export function LCATabularScreen() {
  const { color, spacing } = useTessel();
  const t = useTranslate(LCATranslation.namespace);
  const [selectedTabId, select] = useAtom(selectedTabIdAtom);
  const Content = contents[selectedTabId];
  return (
    <>
      <Tabs selectedTabId={selectedTabId} onChange={select}>
        {tabIds.map((id) => (
          <Tabs.Tab key={id} id={id} label={t(`tabs.${id}`)} />
        ))}
      </Tabs>
      <View
        style={useScreenEnd({
          flexGrow: 1,
          padding: spacing('x4'),
          backgroundColor: color('fill/neutral/secondary'),
        })}
      >
        <Content />
      </View>
    </>
  );
}
