import type { BuildProfileId } from '@core/env';
import { type ListingCreationEntity, UserDao, type UserEntity } from '@core/local-database';
import { AuthTokenRecord } from '@core/storage';
import { openDraft } from '../../../draft/testing/openDraft';

/** The wizard with a draft, used by this agent. */
export async function openWizard(
  answers: Partial<ListingCreationEntity> = {},
  agent: Partial<UserEntity> = {},
  buildProfile?: BuildProfileId,
  references?: NonNullable<Parameters<typeof openDraft>[1]>['references'],
) {
  const wizard = await openDraft(answers, { buildProfile, references });
  await wizard.container.get(UserDao).upsert('1', (user) => {
    Object.assign(user, { canEditListing: true, ...agent, id: '1' });
  });
  const accessToken = `.${btoa(JSON.stringify({ agentId: 1 }))}.`;
  wizard.container.get(AuthTokenRecord).set({ accessToken, refreshToken: '' });
  return wizard;
}
