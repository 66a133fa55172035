import { useFeatureStores } from '@vd/shell/hooks/useFeatureStores';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Lets the tabs of the placements follow the feature flags. */
export const UpdateAxTabsConfig = observer(() => {
  const { features, apexaAgent } = useFeatureStores();
  const { data: flags } = features;
  useEffect(() => {
    if (flags) apexaAgent?.updateTabsConfigData();
  }, [flags, apexaAgent]);
  return null;
});
