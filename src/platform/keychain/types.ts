export interface KeychainEntry {
  userName: string;
  password: string;
}

export interface KeychainPrompt {
  title: string;
  cancel: string;
}

export interface KeychainProtection {
  /** When the entry can be read: while the device is unlocked, or at any time after its first unlock (the default). */
  readable?: 'whileUnlocked' | 'afterFirstUnlock';
  /** Readable only after a biometric check against the enrolment of now; a changed enrolment makes it unreadable. */
  biometrics?: KeychainPrompt;
}

/**
 * One entry per service name; without a name, the application's own entry. Entries never leave this device.
 * Failures reject with a `PlatformError`: "User canceled", "Too many attempts", "not enrolled" or the keychain's own.
 */
export interface Keychain {
  /** False when the keychain refuses it. */
  write(entry: KeychainEntry, service?: string, protection?: KeychainProtection): Promise<boolean>;
  /** Nothing when there is no entry. A guarded entry shows the prompt. */
  read(service?: string, prompt?: KeychainPrompt): Promise<KeychainEntry | null>;
  remove(service?: string): Promise<boolean>;
}
