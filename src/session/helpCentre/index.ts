export { CentralDeAjuda } from './CentralDeAjuda';
export { HelpCentreButton } from './HelpCentreButton';
