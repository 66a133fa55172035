import { ExtensionAvailable } from './ExtensionAvailable';
import { ExtensionUnavailable } from './ExtensionUnavailable';
import type { ManagePageProps } from './ManagePageProps';

export const ExtensionTab = (page: ManagePageProps) =>
  page.data.isExtensible ? <ExtensionAvailable {...page} /> : <ExtensionUnavailable {...page} />;
