import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { ApolloHelper } from '@orl/domain/graphql/ApolloHelper';
import { localize } from '@orl/domain/graphql/localize';
import type { Viewer } from '@orl/domain/session/userOf';
import { pairOf } from './pairOf';

/** Who is signed in, as the login has left it. */
export async function userObject() {
  const user = await StringifyAsyncStorage.getItem<Viewer>(StringifyAsyncStorage.KEY.user);
  const { organisation } = user ?? {};
  const roleCodes = user?.roleCodes ?? [];
  return {
    client_language: ApolloHelper.getCurrentLanguageCode(),
    user_id: user?.id,
    user_name: [user?.firstName, user?.lastName].map(localize).filter(Boolean).join(' '),
    organization_id: organisation?.id,
    organization_name: localize(organisation?.name),
    organization_type:
      (organisation?.isAgency && 'Agency') || (organisation?.isBranch && 'Branch') || '',
    user_role:
      roleCodes.length > 2
        ? ''
        : roleCodes.map(({ code, label }) => pairOf(code, label)).join('||'),
  };
}
