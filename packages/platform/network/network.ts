import NetInfo from '@react-native-community/netinfo';

/** Null while the phone does not know yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const network = {
  /** The state as it is now, asked afresh. */
  state: (): Promise<NetworkState> => NetInfo.refresh(),

  /** Reports the current state soon after the call, then every change, until the result is called. */
  subscribe: (listener: (state: NetworkState) => void): (() => void) =>
    NetInfo.addEventListener(listener),
};
