import { links } from '@platform/links';
import type { WebViewProps } from '@platform/web-view';
import type { ComponentProps } from 'react';
import { knowsAgent } from './ownSites';
import { SignedInPage } from './SignedInPage';

type Props = Omit<ComponentProps<typeof SignedInPage>, 'onLinkPressed'>;

/** A web application that talks with the app: it posts messages, and runs scripts given to `ref`. */
export function IncognitoWebView({ onMessage, ...page }: Props) {
  // A link may have led to a page of somebody else.
  const hear: WebViewProps['onMessage'] = (event) => {
    if (knowsAgent(event.nativeEvent.url)) onMessage?.(event);
  };
  return <SignedInPage {...page} onMessage={hear} onLinkPressed={links.open} />;
}
