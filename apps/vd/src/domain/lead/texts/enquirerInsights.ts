import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

/** One line of what is known of an enquirer. */
export interface InsightRow {
  title: string;
  description: string;
  id: string;
  numberOfline?: number;
}

export interface EnquirerInsights {
  prefPropType1?: string | null;
  prefDistrictName1?: string | null;
  /** Bedrooms and bathrooms: "3 Beds - 2 Baths". */
  prefConfig1?: string | null;
  recentAgentContacts?: number | null;
}

const notAvailable = 'Not Available';

export const getLookingForInsight = (
  { prefPropType1, prefDistrictName1 }: EnquirerInsights,
  formatMessage: FormatMessage,
): InsightRow => ({
  title: formatMessage({ id: 'lead.details.looking.for' }),
  description:
    prefPropType1 && prefDistrictName1
      ? formatMessage(
          { id: 'lead.details.looking.for.address' },
          { type: prefPropType1, district: prefDistrictName1 },
        )
      : prefPropType1 || prefDistrictName1 || notAvailable,
  numberOfline: 2,
  id: 'leads-detail-insight-looking-for',
});

const countOf = (rooms = '') => /^\d+/.exec(rooms)?.[0] ?? (rooms.charAt(0) || 0);

export const getBedsBathInsight = (
  { prefConfig1 }: EnquirerInsights,
  formatMessage: FormatMessage,
): InsightRow => {
  const [beds, baths] = prefConfig1?.split(' - ') ?? [];
  return {
    title: formatMessage({ id: 'lead.details.no.bedrooms.bathrooms' }),
    description: prefConfig1
      ? formatMessage(
          { id: 'lead.details.no.bedrooms.bathrooms.desc' },
          { bed: countOf(beds), bath: countOf(baths) },
        )
      : notAvailable,
    id: 'leads-detail-insight-bedroom-bathroom',
  };
};

export const getNoOfRecentlyContactedInsight = (
  { recentAgentContacts }: EnquirerInsights,
  formatMessage: FormatMessage,
  keyForCount: (key: string, count: number) => string,
): InsightRow => {
  const total = recentAgentContacts || 1;
  return {
    title: formatMessage({ id: 'lead.details.no.recent.contact' }),
    description:
      total > 10
        ? formatMessage({ id: 'lead.details.recently.contacts_more_than_ten_agents' })
        : formatMessage({ id: keyForCount('lead.details.recently.contacts', total) }, { total }),
    id: 'leads-detail-insight-recently-contacted',
  };
};
