import { useFeatureTexts } from '@core/i18n';
import { ScreenErrorBoundary } from '@core/result-ui';
import { HydrateAtoms } from '@core/usecase';
import { useFocusEffect } from '@react-navigation/native';
import { type Atom, atom, useAtom } from 'jotai';
import { useCallback, useEffect, useId, useState } from 'react';
import { LCATranslation } from './LCATranslation';
import type { LpiEntrySource } from './LpiEntrySource';
import { UnifiedLPIScreen } from './screen/UnifiedLPIScreen';
import {
  accountTypeAtom,
  agentIdAtom,
  entrySourceAtom,
  featuresAtom,
  isAdProductsMappingEnabledAtom,
  isBuyerSearchEnabledAtom,
  listingIdAtom,
  onErrorAtom,
  onNavigateToLeadsAtom,
  onPostFeedbackAtom,
  packageTypeAtom,
  renderCoachmarkAtom,
} from './state';
import { UnifiedLPITranslation } from './UnifiedLPITranslation';

type ValueOf<Source> = Source extends Atom<infer Value> ? NonNullable<Value> : never;

export interface UnifiedLPINavigatorProps {
  listingId: string;
  agentId: string;
  /** The feature flags of the agent. */
  features?: ValueOf<typeof featuresAtom>;
  isBuyerSearchEnabled?: boolean;
  entrySource?: LpiEntrySource | null;
  packageType?: string;
  accountType?: string;
  isAdProductsMappingEnabled?: boolean;
  onNavigateToLeads: ValueOf<typeof onNavigateToLeadsAtom>;
  onPostFeedback?: ValueOf<typeof onPostFeedbackAtom> | null;
  onError?: ValueOf<typeof onErrorAtom> | null;
  renderCoachmark?: ValueOf<typeof renderCoachmarkAtom> | null;
}

const noFeatures = {};
/** Whose insights fill the atoms. Those of another listing may lie beneath them. */
const frontVisitAtom = atom('');
/** The same element each time, so that only its own state draws it again. */
const screen = <UnifiedLPIScreen />;

/** How one listing performs. The shells mount it as one of their screens. */
export function UnifiedLPINavigator({
  listingId,
  agentId,
  features = noFeatures,
  isBuyerSearchEnabled = false,
  entrySource = null,
  packageType = '',
  accountType = '',
  isAdProductsMappingEnabled = false,
  onNavigateToLeads,
  onPostFeedback = null,
  onError = null,
  renderCoachmark = null,
}: UnifiedLPINavigatorProps) {
  useFeatureTexts(UnifiedLPITranslation, LCATranslation);
  // A link may bring another listing to the open screen, or over it with a screen of its own. The
  // one before leaves first. It comes back with its screen.
  const visit = [useId(), agentId, listingId].join('-');
  const [frontVisit, bringToFront] = useAtom(frontVisitAtom);
  useFocusEffect(useCallback(() => bringToFront(visit), [bringToFront, visit]));
  const [openVisit, open] = useState('');
  useEffect(() => open(frontVisit), [frontVisit]);
  if (frontVisit !== visit || openVisit !== visit) return null;

  return (
    <ScreenErrorBoundary>
      <HydrateAtoms
        atomValues={[
          [listingIdAtom, listingId],
          [agentIdAtom, agentId],
          [isBuyerSearchEnabledAtom, isBuyerSearchEnabled],
          [entrySourceAtom, entrySource],
          [packageTypeAtom, packageType],
          [accountTypeAtom, accountType],
          [featuresAtom, features],
          [isAdProductsMappingEnabledAtom, isAdProductsMappingEnabled],
          // An atom calls a function that it is given, and keeps what it returns.
          [onNavigateToLeadsAtom, () => onNavigateToLeads],
          [onPostFeedbackAtom, () => onPostFeedback],
          [onErrorAtom, () => onError],
          [renderCoachmarkAtom, () => renderCoachmark],
        ]}
      >
        {screen}
      </HydrateAtoms>
    </ScreenErrorBoundary>
  );
}
