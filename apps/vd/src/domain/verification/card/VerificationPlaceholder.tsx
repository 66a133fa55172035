import { Placeholder } from '@tessel/placeholder';

/** Keeps the place of the card, so that what stands below stays where it is. */
export const VerificationPlaceholder = () => <Placeholder height={152} borderRadius="medium" />;
