import type { GraphqlReply } from '@vd/base/network/dataOf';
import { dataOf } from '@vd/base/network/dataOf';
import { NetworkService } from '@vd/base/network/NetworkService';
import { refreshAuth } from '@vd/base/network/refreshAuth';
import { type HlnPreview, type HlnWidgetData, readHlnPreview } from '../hollin/HlnWidgetData';
import { HOLLIN_SG_UNIT_PREVIEW_DATA, LOGIN_WITH_DESKORA, ME } from './documents';
import { type Product, type SubscribedModule, subscribedModulesOf } from './subscribedModulesOf';

interface Login {
  loginWithDeskoraV3: {
    tokens: { accessToken: string };
    /** "module" for an agent who has bought something. */
    proceed: string;
    isSelfServeDisabled?: boolean;
    products?: Product[];
  };
}

interface User {
  me: {
    isSelfServeDisabled?: boolean;
    selfServeSubscriptions: { packageModules?: { subscriptionModuleStatus: string }[] }[];
  };
}

/** What the product knows of an agent. */
export interface NoventaUser {
  hlnWidgetData?: HlnWidgetData;
  subscribedModules: SubscribedModule[];
  haveActivePackage: boolean;
  /** The agent may not buy without the operator. */
  isSelfServeDisabled: boolean;
}

const platform = '/api/vdnv-platform/graphql';

/** Signs the agent in to the product. Its token serves these requests, and is kept nowhere. */
export async function authenticateUser(origin: string, accessToken: string): Promise<NoventaUser> {
  // The token travels in the request itself, which has to be written anew when it has expired.
  const login = await refreshAuth((renewedToken = accessToken) => {
    const variables = { loginWithDeskoraInput: { deskoraOrAcceptTermsToken: renewedToken } };
    const request = { data: { query: LOGIN_WITH_DESKORA, variables } };
    return NetworkService.graphqlService<GraphqlReply<Login>>(
      `${origin}${platform}`,
      request,
      true,
    );
  });
  const { tokens, proceed, products, ...own } = dataOf(login).loginWithDeskoraV3;

  const ask = async <Data extends object>(path: string, query: string) => {
    const headers = { authorization: `Bearer ${tokens.accessToken}` };
    const request = { data: { query }, headers };
    // When the product refuses its own token, that says nothing of the agent's session in the app.
    return NetworkService.graphqlService<GraphqlReply<Data>>(`${origin}${path}`, request, true);
  };

  const preview = await ask<{ hollinSgUnitPreviewData?: HlnPreview }>(
    `/api/agent-insights/graphql?token=${tokens.accessToken}`,
    HOLLIN_SG_UNIT_PREVIEW_DATA,
  );
  // There may be nothing to preview, which is no failure.
  const previewed = preview.errors?.length ? dataOf(preview) : preview.data;
  const ranking = previewed?.hollinSgUnitPreviewData;
  const known = {
    hlnWidgetData: ranking && readHlnPreview(ranking),
    subscribedModules: subscribedModulesOf(products ?? []),
  };
  if (proceed !== 'module') {
    return { ...known, haveActivePackage: false, isSelfServeDisabled: !!own.isSelfServeDisabled };
  }

  const { me } = dataOf(await ask<User>(platform, ME));
  return {
    ...known,
    haveActivePackage: me.selfServeSubscriptions
      .flatMap(({ packageModules = [] }) => packageModules)
      .some(({ subscriptionModuleStatus }) => subscriptionModuleStatus === 'ACTIVE'),
    isSelfServeDisabled: !!me.isSelfServeDisabled,
  };
}
