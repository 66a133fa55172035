/*
 * Builds one account record per agent on first use and keeps the map with the world, so callers
 * share the same objects. Records are keyed by agentId, while webUser carries the user's own id.
 * The subscriber number is the last eight characters of the agent's mobile, since the country code
 * is sent apart from it.
 */
import { shared } from '../World';

/**
 * Assigned by position in the world's agents; the third finds no entry here and falls back to
 * LITE.
 */
const packages = ['PREMIUM', 'STANDARD'];

/** What the agent service keeps of each agent, by agent id. */
export const agentRecordsOf = shared(
  ({ agents }) =>
    new Map(
      agents.map(({ user: { id, agentId }, mobile }, index) => [
        agentId,
        {
          id: agentId,
          description: 'I help families find a home that still fits in ten years.',
          jobTitle: 'Senior Associate Director',
          website: 'https://harbour-hill.example',
          agency: { id: 31, name: 'Harbour & Hill Realty', ceaLicenseNo: 'L3009999Z' },
          overlapAgent: [],
          isListingV3FlowOpted: true,
          webUser: {
            id,
            accountRule: {
              code: packages[index] ?? 'LITE',
              accountType: 'NORMAL',
              accountSubtype: 'AGENT',
              description: 'Agent package',
            },
            person: {
              contactInformation: {
                street1: '5 Harbour Road',
                street2: '#05-01',
                city: 'Central',
                postcode: '098632',
                region: { code: 'C', description: 'Central' },
                fax: { subscriberNumber: '' },
                mobile: { countryCode: '65', subscriberNumber: mobile.slice(-8) },
                lineId: '',
              },
            },
            subscriptionEnd: { date: '2030-12-31 23:59:59' },
          },
        },
      ]),
    ),
);
