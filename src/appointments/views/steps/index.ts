// The views that every kind of booking is made of. Their own index keeps them out of the list's code.

export { ContactFormScreen, type ContactFormScreenProps } from './ContactFormScreen';
export { NotificationButton, useNotificationHint } from './notifications';
export { Advice, CutLine, DoneHeading, SmallButton, TintedPage, Title } from './page';
export { Recommendations } from './Recommendations';
export { ReviewScreen } from './ReviewScreen';
export { ReviewBox, ReviewContact, ReviewDateTime, ReviewPatient, ReviewRow, ReviewSection } from './review';
export { SummaryBox, SummaryRow, SummaryTime } from './summary';
