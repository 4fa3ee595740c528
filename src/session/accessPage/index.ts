export { AccessFormPage } from './AccessFormPage';
export { AccessPage } from './AccessPage';
export { HelpCentreButton } from './HelpCentreButton';
export { TermsLine } from './TermsLine';
export { readAnswers, useAccessForm, useForgetAnswers } from './useAccessForm';
export { useSingleRun } from './useSingleRun';
