import type { Feature, Shared } from '../server/feature.ts';
import { accessFeature } from './access/index.ts';
import { appointmentsFeature } from './appointments/index.ts';
import { bannersFeature } from './banners/index.ts';
import { copaymentFeature } from './billing/copayment/index.ts';
import { billingFeature } from './billing/index.ts';
import { biometricsFeature } from './biometrics/index.ts';
import { bookingFeature } from './booking/index.ts';
import { videoBookingFeature } from './booking/video/index.ts';
import { cardFeature } from './card/index.ts';
import { contentFeature } from './content/index.ts';
import { documentsFeature } from './documents/index.ts';
import { familyFeature } from './family/index.ts';
import { filesFeature } from './files/index.ts';
import { formsFeature } from './forms/index.ts';
import { homeFeature } from './home/index.ts';
import { magicLinkFeature } from './magicLink/index.ts';
import { networkFeature } from './network/index.ts';
import { notificationsFeature } from './notifications/index.ts';
import { primarycareFeature } from './primarycare/index.ts';
import { profileFeature } from './profile/index.ts';
import { recordsFeature } from './records/index.ts';
import { recoveryFeature } from './recovery/index.ts';
import { requestsFeature } from './requests/index.ts';
import { requestPagesFeature } from './requests/pages/index.ts';
import { surveyFeature } from './requests/survey/index.ts';
import { wizardFeature } from './requests/wizard/index.ts';
import { sandboxFeature } from './sandbox/index.ts';
import { statementsFeature } from './statements/index.ts';
import { providerFeature } from './statements/provider/index.ts';
import { usageFeature } from './statements/usage/index.ts';
import { boothFeature } from './telecare/booth/index.ts';
import { telecareFeature } from './telecare/index.ts';
import { partnerFeature } from './telecare/partner/index.ts';
import { termsFeature } from './terms/index.ts';

/** Every server makes its own features, so that they share no state with another server. Add a new feature here. */
export const makers: ((shared: Shared) => Feature)[] = [
  accessFeature,
  appointmentsFeature,
  bannersFeature,
  billingFeature,
  biometricsFeature,
  bookingFeature,
  cardFeature,
  contentFeature,
  copaymentFeature,
  documentsFeature,
  familyFeature,
  filesFeature,
  formsFeature,
  homeFeature,
  magicLinkFeature,
  networkFeature,
  notificationsFeature,
  primarycareFeature,
  profileFeature,
  recordsFeature,
  recoveryFeature,
  requestsFeature,
  requestPagesFeature,
  sandboxFeature,
  statementsFeature,
  usageFeature,
  providerFeature,
  surveyFeature,
  telecareFeature,
  boothFeature,
  partnerFeature,
  termsFeature,
  videoBookingFeature,
  wizardFeature,
];
