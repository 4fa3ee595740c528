export { AccessFormPage } from './AccessFormPage';
export { AccessPage } from './AccessPage';
export { SignInPage } from './SignInPage';
export { readAnswers, useAccessForm } from './useAccessForm';
