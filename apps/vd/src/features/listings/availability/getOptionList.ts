import { ListingTypeCodes } from '@vd/base/constants/listingCodes';
import { AvailabilityActionTypes } from '@vd/domain/listing/AvailabilityActionTypes';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { PromptType } from '@vd/domain/listing/PromptType';
import { getPromptLocaleKey, type PromptInfo } from './getPromptLocaleKey';

interface Message {
  id: string;
  defaultMessage: string;
}

export interface AvailabilityOption {
  value: AvailabilityActionTypes;
  text: Message;
  description: Message;
}

type ListingTypeCode = ManagedListing['typeCode'];

const wordOf = (typeCode: ListingTypeCode) =>
  typeCode === ListingTypeCodes.Rent ? 'rented' : 'sold';

/** What the agent may answer, in the words that suit the question. */
export function getOptionList({
  promptInfo,
  listingTypeCode,
}: {
  promptInfo: PromptInfo;
  listingTypeCode: ListingTypeCode;
}): AvailabilityOption[] {
  const word = wordOf(listingTypeCode);
  const option = (
    value: AvailabilityActionTypes,
    name: string,
    text: string,
    description: string,
  ): AvailabilityOption => {
    const key = `listing_availability_status.${getPromptLocaleKey(promptInfo)}.agent-action.option.${name}`;
    return {
      value,
      text: { id: `${key}.text`, defaultMessage: text },
      description: { id: `${key}.description`, defaultMessage: description },
    };
  };
  return [
    option(
      AvailabilityActionTypes.Available,
      'available',
      'Available',
      'Listing stays active. Report data will be removed from your listing',
    ),
    option(
      AvailabilityActionTypes.InOffer,
      'ongoing-offer',
      'Ongoing Offer/Transaction',
      'This status will be visible to users. Listing stays active and you will still receive leads',
    ),
    option(
      AvailabilityActionTypes.Completed,
      word,
      word === 'rented' ? 'Rented' : 'Sold',
      `Listing will be deactivated and marked as ${word}`,
    ),
  ];
}

/** The key of an option's name, which does not depend on the question. */
export const getAgentActionLabel = (
  option: AvailabilityActionTypes,
  listingTypeCode: ListingTypeCode,
) => {
  const names = {
    [AvailabilityActionTypes.Available]: 'available',
    [AvailabilityActionTypes.InOffer]: 'ongoing-offer',
    [AvailabilityActionTypes.Completed]: wordOf(listingTypeCode),
  };
  return `listing_availability_status.agent-action.option.${names[option]}`;
};

/** The answer that the agent finds selected. A report has to be answered on purpose. */
export const AgentActionOptionSelected: Record<PromptType, AvailabilityActionTypes | undefined> = {
  [PromptType.None]: AvailabilityActionTypes.Available,
  [PromptType.InOfferPrompt]: AvailabilityActionTypes.InOffer,
  [PromptType.NlaWarningPrompt]: undefined,
  [PromptType.NlaConfirmedPrompt]: undefined,
};
