import { links } from '@platform/links';
import { SignedInPage } from './SignedInPage';

interface Props {
  urlString: string;
  /** The login is read again when it changes. */
  screen?: unknown;
  /** A link of the page names a listing; null when it names none. */
  listingValidation?: (listingId: string | null) => void;
}

/** A page that needs nothing but its address. */
export function WebView({ urlString, screen, listingValidation }: Props) {
  function open(link: string) {
    const [, listingId = null] = /listingid:(\w+)/i.exec(link) ?? [];
    if (/listingid/i.test(link)) listingValidation?.(listingId);
    else links.open(link);
  }
  return <SignedInPage key={urlString} uri={urlString} screen={screen} onLinkPressed={open} />;
}
