import { Tabs } from '@tessel/tabs';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

export type MarketType = 'residential' | 'commercial';

interface Props {
  selectedTabId: MarketType;
  onTabChange: (id: MarketType) => void;
}

export function MarketTypeFilters({ selectedTabId, onTabChange }: Props) {
  const translate = useAgentsTranslation();
  return (
    <Tabs horizontal selectedTabId={selectedTabId} onChange={onTabChange}>
      <Tabs.Tab id="residential" label={translate('residential')} />
      <Tabs.Tab id="commercial" label={translate('commercial')} />
    </Tabs>
  );
}
