export interface SensorInfo {
  available: boolean;
  kind?: 'face' | 'finger' | 'other';
  /** Android only. */
  biometricStrength?: 'strong' | 'weak';
}

interface KeyIntegrity {
  valid: boolean;
  keyExists: boolean;
}

export interface SignatureAnswer {
  success: boolean;
  /** Base64 (ECDSA with SHA-256, DER). */
  signature?: string;
  /** "SIGNATURE_CREATION_FAILED": the key is gone, or the enrolment has changed since it was made. */
  errorCode?: string;
}

interface PromptAnswer {
  success: boolean;
  errorCode?: string;
}

/**
 * The fingerprint or face sensor, and a key pair that signs only after a successful check. If the cause of a failure is
 * known, it is a `PlatformError` with the message "User canceled", "Too many attempts" or "not enrolled".
 */
export interface Biometrics {
  /** On Android only strong biometrics count as available. */
  sensor(): Promise<SensorInfo>;
  /** Creates or replaces the key pair; gives the public key in Base64 (DER, EC P-256). */
  createKey(alias: string): Promise<string>;
  /** Whether the key can still sign. Android shows a prompt to find out. */
  keyIntegrity(alias: string): Promise<KeyIntegrity>;
  /** Shows the prompt, then signs the text. */
  sign(alias: string, text: string, prompt: { title: string; subtitle?: string }): Promise<SignatureAnswer>;
  deleteKey(alias: string): Promise<{ success: boolean }>;
  /** Only checks the finger or face, and signs nothing. The phone's PIN isn't offered instead. */
  prompt(title: string): Promise<PromptAnswer>;
}
