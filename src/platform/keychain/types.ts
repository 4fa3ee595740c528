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
  /**
   * Readable only after a biometric check. On iOS a changed enrolment makes it unreadable; Android notices that only by
   * the key pair of `biometrics`, which cannot sign any more.
   */
  biometrics?: KeychainPrompt;
}

/**
 * One entry per service name; without a name, the application's own entry. Entries never leave this device. Where the
 * cause of a failure is known it is a `PlatformError`, whose message is "User canceled", "Too many attempts" or
 * "not enrolled".
 */
export interface Keychain {
  /** False when the keychain refuses it. Android shows the prompt of a guarded entry here too. */
  write(entry: KeychainEntry, service?: string, protection?: KeychainProtection): Promise<boolean>;
  /** Nothing when there is no entry, or none that can still be read. Name the prompt to read a guarded entry. */
  read(service?: string, prompt?: KeychainPrompt): Promise<KeychainEntry | null>;
  remove(service?: string): Promise<boolean>;
}
