import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { agentApiUrl } from '@vd/base/endpoints/urls';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';

/** Changes an agent over to the newer way to create listings, for good. */
export function useNewerCreation(onChosen: () => void) {
  const { auth, profile } = useStore();
  const { locale } = useLocalize();
  const { tellFailure } = useOutcomes();
  const [isSaving, setIsSaving] = useState(false);

  const choose = async () => {
    if (isSaving) return;
    setIsSaving(true);
    await perform({
      task: 'choosing the newer listing creation',
      send: () => updateAgentIsListingV3FlowOpted(auth.agentId, true, locale, Config.COUNTRY),
      show() {
        profile.updateListingCreationOptedFlow();
        onChosen();
      },
      fail: () => tellFailure(),
    });
    setIsSaving(false);
  };
  return { choose, isSaving };
}

/** Records whether the agent creates listings in the newer way. */
const updateAgentIsListingV3FlowOpted = (
  userId: number | string,
  isListingV3FlowOpted: boolean,
  locale: string,
  region: string,
) =>
  NetworkService.patch(
    `${pathOf`/agent/${userId}`}?locale=${locale}&region=${region}`,
    { data: { isListingV3FlowOpted, audit: { userId } } },
    { headers: { 'Content-Type': 'application/json' } },
    agentApiUrl(locale),
    'v3',
  );
