import { parseJson } from '@vd/base/utilities/parseJson';
import { textsOf } from '@vd/domain/web-page/messages/readPageMessage';

export interface RedirectRequest {
  page?: string;
  id?: string;
  statusCode?: string;
  url?: string;
  title?: string;
  listingTitle?: string;
  isCampaignActive?: boolean;
}

/** What the page asks the app to open; nothing when it posts anything else. */
export function readRedirectRequest(text: string): RedirectRequest | undefined {
  const { action, payload } = Object(parseJson(text));
  if (action !== 'handleRedirection') return undefined;
  const { id } = textsOf(payload, 'id');
  return {
    ...textsOf(payload, 'page', 'statusCode', 'url', 'title', 'listingTitle'),
    id: id && /^\d+$/.test(id) ? id : undefined,
    isCampaignActive: Boolean(Object(payload).isCampaignActive),
  };
}
