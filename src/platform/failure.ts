/** What a phone facility names as the cause of a failure, with the text that goes with it. */
const messages = {
  canceled: 'User canceled',
  lockout: 'Too many attempts',
  notEnrolled: 'not enrolled',
} as const;

export type FailureCause = keyof typeof messages;

/** A failure whose cause is known, in our words whatever the library's are. */
export class PlatformError extends Error {
  override name = 'PlatformError';
  readonly reason: FailureCause;

  constructor(reason: FailureCause) {
    super(messages[reason]);
    this.reason = reason;
  }
}

/** The code that a library's failure carries, if any. */
export const codeOf = (error: unknown): string => (error instanceof Error && 'code' in error ? String(error.code) : '');
