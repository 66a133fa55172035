import { links, type StoreListing, storePage } from '@platform/links';

export const ExternalApps = { Whatsapp: 'Whatsapp', Line: 'Line' } as const;

export const ExternalAppsConfig: Record<keyof typeof ExternalApps, StoreListing> = {
  Whatsapp: { appStoreId: '310633997', playStorePackage: 'com.whatsapp' },
  Line: { appStoreId: '443904275', playStorePackage: 'jp.naver.line.android' },
};

/** Another app that the agent may lack: then its page in the store opens. */
export class ExternalApp {
  constructor(private readonly app: keyof typeof ExternalApps) {}

  getStoreUrl() {
    return storePage(ExternalAppsConfig[this.app]);
  }

  async redirectToStore() {
    const page = this.getStoreUrl();
    if (page) await links.open(page);
  }

  protected async open(address: string) {
    if (!(await links.open(address))) await this.redirectToStore();
  }
}
