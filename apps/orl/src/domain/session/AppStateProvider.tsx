/*
 * Keeps a few flags of the interface in memory and shares them, each with its setter, through one
 * context. The state lives in the provider, so all consumers below it read and change the same
 * values.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

function useFlags() {
  // Stays undefined until it is first set, so test it for truth and not against false.
  const [isBulkActionMode, setIsBulkActionMode] = useState<boolean>();
  const [displayRemainingCreditsTooltip, setDisplayRemainingCreditsTooltip] = useState(false);
  // Starts as true, and TrendwellProvider lets it count towards the badge of the menu button.
  const [showTrendwellIntroPopup, setShowTrendwellIntroPopup] = useState(true);
  const [showKelpioOnboardingTooltip, setShowKelpioOnboardingTooltip] = useState(false);
  // Keeps the same object until a flag changes, which spares consumers needless renders. The
  // setters are not listed because React keeps them stable.
  return useMemo(
    () => ({
      isBulkActionMode,
      setIsBulkActionMode,
      displayRemainingCreditsTooltip,
      setDisplayRemainingCreditsTooltip,
      showTrendwellIntroPopup,
      setShowTrendwellIntroPopup,
      showKelpioOnboardingTooltip,
      setShowKelpioOnboardingTooltip,
    }),
    [
      isBulkActionMode,
      displayRemainingCreditsTooltip,
      showTrendwellIntroPopup,
      showKelpioOnboardingTooltip,
    ],
  );
}

const AppStateContext = createContext<ReturnType<typeof useFlags> | null>(null);

/** What screens of different features have to know of each other until the next launch. */
export const AppStateProvider = ({ children }: PropsWithChildren) => (
  <AppStateContext value={useFlags()}>{children}</AppStateContext>
);

export function useAppStates() {
  const flags = useContext(AppStateContext);
  if (!flags) throw new Error('useAppState must be used within a AppStateProvider');
  return flags;
}
