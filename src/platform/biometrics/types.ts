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
 * The fingerprint or face sensor, and a key pair that signs only after it. Where the cause of a failure is known it is
 * a `PlatformError`, whose message is "User canceled", "Too many attempts" or "not enrolled".
 */
export interface Biometrics {
  /** On Android the question is for strong biometrics. */
  sensor(): Promise<SensorInfo>;
  /** Creates or replaces the key pair; gives the public key in Base64 (DER, EC P-256). */
  createKey(alias: string): Promise<string>;
  /** Android shows a prompt to try the key. */
  keyIntegrity(alias: string): Promise<KeyIntegrity>;
  /** Signs the text behind a prompt. */
  sign(alias: string, text: string, prompt: { title: string; subtitle?: string }): Promise<SignatureAnswer>;
  deleteKey(alias: string): Promise<{ success: boolean }>;
  /** The plain prompt, for biometrics only. */
  prompt(title: string): Promise<PromptAnswer>;
}
