import { SignedInPage } from '@orl/domain/web-page/SignedInPage';
import { links } from '@platform/links';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof SignedInPage>, 'onLinkPressed'>;

/** A web application that talks with the app: it posts messages, and runs scripts given to `ref`. */
export const IncognitoWebView = (page: Props) => (
  <SignedInPage {...page} onLinkPressed={links.open} />
);
