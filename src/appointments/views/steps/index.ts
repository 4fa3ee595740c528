// The views that every kind of booking is made of. They have an index of their own, so that the list loads none.

export { ContactFormScreen, type ContactFormScreenProps } from './ContactFormScreen';
export { NotificationButton, useNotificationHint } from './notifications';
export { Advice, CutLine, DoneHeading, SmallButton, TintedPage, Title } from './page';
export { Recommendations } from './Recommendations';
export { ReviewScreen } from './ReviewScreen';
export { ReviewBox, ReviewContact, ReviewDateTime, ReviewPatient, ReviewRow, ReviewSection } from './review';
export { SummaryBox, SummaryRow, SummaryTime } from './summary';
