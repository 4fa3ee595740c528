/** How a call reaches the member: by a ringing notification with its own activity, or the system's call screen. */
export type CallWay = 'android' | 'ios';
