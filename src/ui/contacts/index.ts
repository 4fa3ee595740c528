export { ContactButton, contactIcons } from './ContactButton';
export { handlerButton, openContact } from './handlerButton';
