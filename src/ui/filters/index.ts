export { CheckboxComponent } from './CheckboxComponent';
export { FiltroPeriodo } from './FiltroPeriodo';
export * from './initialValues';
export * from './options';
export * from './ordering';
export { FilterPill } from './Pill';
export { RadioButtonComponent } from './RadioButtonComponent';
export * from './records';
export * from './selection';
