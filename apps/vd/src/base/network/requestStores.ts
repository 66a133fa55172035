/** Sends a waiting request again with the new access token; without one, there is none to come. */
export type Resume = (accessToken?: string) => void;

/** What requests need of the stores. */
interface RequestStores {
  auth: {
    readonly data: { accessToken: string } | null;
    isAccessTokenExpired: boolean;
    readonly onRefreshTokenRequestsQueue: Resume[];
  };
  netinfo: {
    readonly pendingRetries: Map<string, () => void>;
    showSnackbar(): void;
    hideSnackbar(retryId: string): void;
  };
}

let stores: RequestStores = {
  auth: { data: null, isAccessTokenExpired: false, onRefreshTokenRequestsQueue: [] },
  netinfo: { pendingRetries: new Map(), showSnackbar() {}, hideSnackbar() {} },
};

/** The root store announces itself here; until then nobody is logged in. */
export const provideRequestStores = (store: RequestStores) => {
  stores = store;
};

export const requestStores = () => stores;
