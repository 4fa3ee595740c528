export { AccessFormPage } from './AccessFormPage';
export { AccessPage } from './AccessPage';
export { HelpCentreButton } from './HelpCentreButton';
export { SignInPage } from './SignInPage';
export { readAnswers, useAccessForm } from './useAccessForm';
