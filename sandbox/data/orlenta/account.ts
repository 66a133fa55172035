/*
 * Answers the queries about the signed-in agent and the fixed code tables. The viewer built here
 * goes out with a token when a query has no name, and the dashboard operations spread it into
 * their own answers. The code tables are served whole or by name, and the credit usage list takes
 * its activity groups and credit types from them, so a changed entry shows there too.
 */
import type { Agent } from '../../agents';
import type { Operations } from '../../graphql';

const english = (text: string) => ({ en_GB: text });

/**
 * Builds an object such as { canCreateListing: true, canBulkDelete: true }. The same object goes
 * into the viewer whatever the roles of the user, so a write to it would show in later answers.
 */
const listingRights = Object.fromEntries(
  ['CreateListing', 'BulkDelete', 'BulkOffline', 'BulkReactive'].map((right) => [
    `can${right}`,
    true,
  ]),
);

/** Who is signed in, and what they may do. The third login belongs to no agent. */
export const viewerOf = ({ user }: Agent) => {
  const isAgent = user.roles.includes('AGENT');
  return {
    id: String(user.agentId),
    wendleUserName: user.umstid,
    email: user.email,
    emailVerified: true,
    createdDate: '2024-03-01 09:30:00.000000',
    spotQlxId: `Q${user.agentId}`,
    organisationId: '77',
    firstName: english(user.firstName),
    lastName: english(user.lastName),
    fullName: english(user.fullName),
    roleCodes: [{ code: 6, label: 'Agent' }],
    organisation: { id: '77', isAgency: true, isBranch: false, name: english('Rumah Realty') },
    permissions: {
      accessCustomerApp: isAgent,
      isAgent,
      isAdministrator: false,
      listing: listingRights,
    },
    capabilityPermission: { canAccessKelpio: true, kelpioLatestExpiryDate: '2030-01-01' },
    capability: { isDeskoraUser: true },
    isToggledLCv3: true,
    featureToggle: {
      isListingManagementV3AppEnabled: true,
      isUnifiedAdProductAppEnabled: true,
      isAgentListingReportAppEnabled: true,
      isAgentKelpioEnabled: true,
      isMarketAnalyticsAppEnabled: true,
    },
    accountManager: null,
  };
};

const reference = (code: number, description: string) => ({
  code,
  description,
  label: description,
});

export const references = {
  propertyTypes: [
    reference(2, 'Apartment'),
    reference(3, 'Condominium'),
    reference(5, 'Terrace house'),
    reference(7, 'Semi-detached house'),
    reference(8, 'Bungalow'),
  ],
  channels: [reference(1, 'Sale'), reference(2, 'Rent')],
  listingActivityGroup: [reference(1, 'Posting'), reference(2, 'Renewal'), reference(3, 'Upgrade')],
  quoteTypes: [
    reference(1, 'Listing credits'),
    reference(2, 'Ad credits'),
    reference(3, 'Featured credits'),
    reference(4, 'Totavo credits'),
  ],
};

const ownAccount = (agent: Agent) => ({
  viewer: viewerOf(agent),
  kelpio: { token: `kelpio-${agent.user.agentId}` },
});

export const accountOperations: Operations = {
  // The shell asks these without a name.
  '': (_, c) => ownAccount(c.var.agent),
  references: () => ({ references }),
  // Turns the table into pairs of name and values. The result keeps the order of the table, not
  // that of the names asked for, and a name that the table lacks is left out without an error.
  referenceQuery: ({ names }) => ({
    referenceTypes: Object.entries(references)
      .map(([name, values]) => ({ name, values }))
      .filter(({ name }) => (names as string[]).includes(name)),
  }),
  twNotificationUnreadCount: () => ({
    twNotificationUnreadCount: { count: 3, hasUnreadNotifications: true },
  }),
};
