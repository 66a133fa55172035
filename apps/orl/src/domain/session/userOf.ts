/*
 * Turns the agent as the services send them into the smaller record that the app passes around.
 * Fields are copied one by one, so a new field of User reaches the app only when it is added here
 * as well.
 */
import type { LocalizedText } from '@orl/domain/graphql/localize';
import { UserHelper } from './UserHelper';
import type { User } from './useUser';

/** The agent as the services send them. */
export interface Viewer extends Omit<User, 'qlxId'> {
  /**
   * This and the separate first and last names are not carried over into User.
   */
  emailVerified?: boolean;
  spotQlxId?: string;
  firstName?: LocalizedText;
  lastName?: LocalizedText;
}

/** What the shell keeps of the signed-in agent. */
export const userOf = (viewer: Viewer): User => ({
  id: viewer.id,
  email: viewer.email,
  wendleUserName: viewer.wendleUserName,
  qlxId: viewer.spotQlxId,
  avatar: viewer.avatar,
  fullName: UserHelper.getName(viewer.fullName),
  permissions: viewer.permissions,
  capabilityPermission: viewer.capabilityPermission,
  createdDate: viewer.createdDate,
  organisationId: viewer.organisationId,
  organisation: viewer.organisation,
  roleCodes: viewer.roleCodes,
  capability: viewer.capability,
  isToggledLCv3: viewer.isToggledLCv3,
  featureToggle: viewer.featureToggle ?? {},
});
