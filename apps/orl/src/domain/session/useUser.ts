/*
 * Describes the signed-in agent and shares them through a React context. Nearly every field is
 * optional, so readers must cope with a missing permission, organisation or toggle. Dates of
 * creation stay text in a fixed format, which lets them be compared as strings.
 */
import type { LocalizedText } from '@orl/domain/graphql/localize';
import { createContext, useContext } from 'react';

/** The signed-in agent as the services describe them. Read the name with `UserHelper.getName`. */
export interface User {
  id: string;
  email?: string;
  wendleUserName?: string;
  /**
   * Arrives from the services as spotQlxId; userOf renames it.
   */
  qlxId?: string;
  avatar?: string | null;
  fullName?: LocalizedText;
  permissions?: {
    accessCustomerApp?: boolean;
    isAgent?: boolean;
    isAdministrator?: boolean;
    /**
     * Keys are open, so a permission that was not sent reads as undefined, not as false.
     */
    listing?: Partial<Record<string, boolean>> | null;
  };
  capabilityPermission?: { canAccessKelpio?: boolean; kelpioLatestExpiryDate?: string | null };
  /** As "2024-12-09 00:00:00.000000". */
  createdDate?: string;
  organisationId?: string;
  organisation?: {
    id: string;
    isAgency?: boolean;
    isBranch?: boolean;
    name?: LocalizedText;
  } | null;
  roleCodes?: { code: string | number; label: string }[];
  capability?: { isDeskoraUser?: boolean };
  isToggledLCv3?: boolean;
  /** The switches of this agent. */
  featureToggle?: Partial<Record<AgentToggle, boolean>>;
}

/**
 * A closed list: reading a toggle that is not named here fails to compile.
 */
export type AgentToggle =
  | 'isListingV3FlowOpted'
  | 'isListingCreationV3App'
  | 'isListingManagementV3AppEnabled'
  | 'isCreditFlattening'
  | 'isSunsetListingCreationV2AppEnabled'
  | 'isLcv2ProjectPhotosAppOrlEnabled'
  | 'isUnifiedAdProductAppEnabled'
  | 'isNkvPackageAppEnabled'
  | 'isLcv3AutoFillWithAiV2Enabled'
  | 'isAgentListingReportAppEnabled'
  | 'isAgentKelpioEnabled'
  | 'isMarketAnalyticsAppEnabled'
  | 'isUnifiedRVXAppEnabled'
  | 'isUnifiedLpiBuyerSearchEnabled'
  | 'isUnifiedLpiAdProductsMappingAppEnabled'
  | 'isLpiRealtimeAppEnabled';

interface UserState {
  user: User;
  setUser: (user: User) => void;
}

/**
 * The empty default means that useUser outside a provider gives no user and no setter, and does
 * not throw.
 */
export const UserContext = createContext<Partial<UserState>>({});

/** Empty while nobody is signed in. */
export const useUser = () => useContext(UserContext);

/** Whether the agent's paid products are those of both brands. */
export const useIsUnifiedAdProductEnabled = () =>
  useUser().user?.featureToggle?.isUnifiedAdProductAppEnabled;
