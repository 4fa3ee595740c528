/**
 * After "denied" Android can ask again, but iOS can't. After "blocked" only the system settings help. "undetermined":
 * the member has never been asked.
 */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'undetermined';

export interface Position {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number | null;
}

interface PositionOptions {
  /** Milliseconds until the reading fails; 15000 unless given. */
  timeout?: number;
  /** Greatest age of a remembered position in milliseconds; 10000 unless given. */
  maximumAge?: number;
}

export interface Location {
  permission(): Promise<LocationPermission>;
  /** Asks for permission to read the position while the application is in use. */
  requestPermission(): Promise<LocationPermission>;
  /** Reads the position once, where possible to a hundred metres. Rejects if there is none in time. */
  current(options?: PositionOptions): Promise<Position>;
}
