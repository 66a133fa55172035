import { links } from '@platform/links';
import type { WebViewProps } from '@platform/web-view';
import { SignedInPage } from '../web-view';

interface Props extends Pick<WebViewProps, 'ref' | 'onMessage'> {
  uri: string;
  screen?: unknown;
}

/** A web application that talks with the app: it posts messages, and runs scripts given to `ref`. */
export const IncognitoWebView = (props: Props) => (
  <SignedInPage {...props} onLinkPressed={links.open} />
);
