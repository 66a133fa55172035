/*
 * Picks a name to show from a localized text, and tells apart users who hold just one of two
 * roles.
 */
import { type LocalizedText, localize } from '@orl/domain/graphql/localize';

interface Permissions {
  isAdministrator?: boolean;
  isAgent?: boolean;
}

interface Permitted {
  permissions?: Permissions | null;
}

export const UserHelper = {
  /** In English, or in the first language that there is. */
  getName(name?: LocalizedText | null): string | undefined {
    if (!name) return undefined;
    // An en_GB of null falls through to the first text that is not empty.
    return localize(name) ?? Object.values<string | null>(name).find((text) => text) ?? undefined;
  },

  // Who holds both roles fails this check and the next.
  isAdminRoleOnly: ({ permissions }: Permitted) =>
    !!permissions?.isAdministrator && !permissions.isAgent,
  isAgentRoleOnly: ({ permissions }: Permitted) =>
    !!permissions?.isAgent && !permissions.isAdministrator,
};
