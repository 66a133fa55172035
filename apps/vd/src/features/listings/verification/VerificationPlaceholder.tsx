import { Placeholder } from '@tessel/placeholder';
import { useStore } from '@vd/domain/useStore';

/** Keeps the place of the card, so that what stands below stays where it is. */
export const VerificationPlaceholder = () => (
  <Placeholder height={useStore().appState.verificationHeight} borderRadius="medium" />
);
