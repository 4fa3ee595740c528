/** How a call reaches the member: by a ringing notification and an activity of its own, or on the system's call screen. */
export type CallWay = 'android' | 'ios';
