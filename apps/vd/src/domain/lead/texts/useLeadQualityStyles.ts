import type { LeadQuality } from '../leadCodes';

const quiet = {
  textColor: 'text/active/primary',
  backgroundColor: 'fill/neutral/primary',
} as const;

const styles = {
  HOT: { textColor: 'text/active/tertiary', backgroundColor: 'fill/active/primary' },
  WARM: { textColor: 'text/active/tertiary', backgroundColor: 'fill/warning/primary' },
  NEW: { textColor: 'text/active/tertiary', backgroundColor: 'fill/success/primary' },
  OLD: { textColor: 'text/active/primary', backgroundColor: 'fill/neutral/tertiary' },
  COLD: quiet,
  NA: quiet,
} as const satisfies Record<LeadQuality, object>;

/** The colour tokens of the badge that tells how promising a lead is. */
export const useLeadQualityStyles = (quality?: LeadQuality) =>
  (quality && styles[quality]) ?? quiet;
