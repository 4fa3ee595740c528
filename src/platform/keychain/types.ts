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
   * Readable only after a biometric check. Once the enrolled fingers or faces have changed, iOS can't read the entry
   * any more. Android still can: there only the key pair of `biometrics` shows the change, since it can't sign any
   * more.
   */
  biometrics?: KeychainPrompt;
}

/**
 * One entry per service name; without a name, the application's own entry. Entries never leave this device. If the
 * cause of a failure is known, it is a `PlatformError` with the message "User canceled", "Too many attempts" or "not
 * enrolled".
 */
export interface Keychain {
  /** False if the keychain refuses the entry. With `biometrics`, Android shows the prompt for writing too. */
  write(entry: KeychainEntry, service?: string, protection?: KeychainProtection): Promise<boolean>;
  /** Null if there is no entry, or if it can't be read any more. An entry written with `biometrics` needs a prompt. */
  read(service?: string, prompt?: KeychainPrompt): Promise<KeychainEntry | null>;
  remove(service?: string): Promise<boolean>;
}
