import { useUtmCampaign } from '../campaign/UTMProvider';
import { UI } from '../UI';
import { withoutCredentials } from './automationLink';
import type { Link } from './storedLink';

/** Opens a link from outside, and remembers the campaign that it belongs to. */
export function useLinkOpener() {
  const { handleLink } = useUtmCampaign();
  return (link: Link) => {
    const url = withoutCredentials(link.url);
    handleLink(url);
    UI.parserUrl({ url }, true);
  };
}
