/**
 * The system's answer. Android: "denied" may be asked again, "blocked" may not. iOS asks once: "denied" is for good.
 * "undetermined": never asked.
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
  /** Milliseconds that a remembered position may be old; 10000 unless given. */
  maximumAge?: number;
}

export interface Location {
  permission(): Promise<LocationPermission>;
  /** Asks for the position while the application is in use. */
  requestPermission(): Promise<LocationPermission>;
  /** One reading with high accuracy. Rejects when there is none in time. */
  current(options?: PositionOptions): Promise<Position>;
}
