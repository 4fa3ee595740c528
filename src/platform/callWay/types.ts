/** How calls reach the member: by a ringing notification with its own activity, or by the system's call screen. */
export type CallWay = 'android' | 'ios';
