/** The known causes of a facility's failures, with their messages. */
const messages = {
  canceled: 'User canceled',
  lockout: 'Too many attempts',
  notEnrolled: 'not enrolled',
} as const;

export type FailureCause = keyof typeof messages;

/** A failure whose cause is known. Its message is ours, whatever the library's was. */
export class PlatformError extends Error {
  override name = 'PlatformError';
  readonly reason: FailureCause;

  constructor(reason: FailureCause) {
    super(messages[reason]);
    this.reason = reason;
  }
}

/** The code of a library's error, empty if it has none. */
export const codeOf = (error: unknown): string => (error instanceof Error && 'code' in error ? String(error.code) : '');
