import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatDateToDayMonth } from '@vd/base/utilities/dates/shortDates';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { PromptType } from '@vd/domain/listing/PromptType';
import { getPromptInfo } from './getPromptInfo';
import { getPromptLocaleKey } from './getPromptLocaleKey';
import { ListingPrompt, VariantType } from './ListingPrompt';

export const LISTING_PROMPT_VARIANTS = {
  [PromptType.InOfferPrompt]: VariantType.Info,
  [PromptType.NlaConfirmedPrompt]: VariantType.Error,
  [PromptType.NlaWarningPrompt]: VariantType.Error,
} as const;

export interface ListingAvailabilityPromptProps {
  listing: Pick<ManagedListing, 'promptInfo'>;
  onPress?: () => void;
  /** Says until when the agent has to answer. */
  showSubText?: boolean;
}

/** What the platform asks about a listing, if it asks anything. */
export function ListingAvailabilityPrompt({
  listing,
  onPress,
  showSubText = false,
}: ListingAvailabilityPromptProps) {
  const { formatMessage } = useLocalize();
  const { prompt } = useCardStyles().listingAvailabilityBottomSheet;
  const promptInfo = getPromptInfo(listing);
  const { type, endDate } = promptInfo;
  if (type === PromptType.None) return null;

  const key = `listing_availability_status.${getPromptLocaleKey(promptInfo)}.alert`;
  const subText =
    showSubText && endDate
      ? formatMessage({ id: `${key}.sub-text` }, { date: formatDateToDayMonth(endDate) })
      : undefined;
  return (
    <ListingPrompt
      testId="listing-availability-prompt"
      variant={LISTING_PROMPT_VARIANTS[type]}
      text={formatMessage({ id: `${key}.text` })}
      subText={subText}
      onPress={onPress}
      style={subText && prompt}
    />
  );
}
