/** The connection as the phone reports it. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable?: boolean | null;
  type: string;
  /** Depends on the type: Wi-Fi strength from 0 to 100, cellular generation "2g" to "5g". */
  details?: { strength?: number | null; cellularGeneration?: string | null } | null;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Reports every change; the returned function ends the subscription. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
