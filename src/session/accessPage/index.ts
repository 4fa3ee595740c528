export { AccessFormPage } from './AccessFormPage';
export { AccessPage } from './AccessPage';
export { HelpCentreButton } from './HelpCentreButton';
export { LoginLogo } from './LoginLogo';
export { TermsLine } from './TermsLine';
export { readAnswers, useAccessForm, useForgetAnswers } from './useAccessForm';
