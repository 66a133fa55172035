import { Config } from '@core/env';
import { useGlobalSnackbar, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { perform } from '@vd/state/requests';
import { useState } from 'react';
import { updateAgentIsListingV3FlowOpted } from './updateAgentIsListingV3FlowOpted';

/** Changes an agent over to the newer way to create listings, for good. */
export function useNewerCreation(onChosen: () => void) {
  const { auth, profile } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { show } = useGlobalSnackbar();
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
      fail: () => show({ message: formatMessage({ id: 'common.unexpected_error' }) }),
    });
    setIsSaving(false);
  };
  return { choose, isSaving };
}
