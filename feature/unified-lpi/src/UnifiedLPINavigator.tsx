import { useFeatureTexts } from '@core/i18n';
import { ScreenErrorBoundary } from '@core/result-ui';
import { HydrateAtoms } from '@core/usecase';
import type { Atom } from 'jotai';
import { useEffect, useState } from 'react';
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
  // A link may bring another listing to the open screen. The one before leaves first.
  const visit = `${agentId}-${listingId}`;
  const [openVisit, open] = useState(visit);
  useEffect(() => open(visit), [visit]);
  if (openVisit !== visit) return null;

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
