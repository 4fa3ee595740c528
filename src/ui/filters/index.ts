export { CheckboxComponent } from './CheckboxComponent';
export { FilterPill } from './FilterPill';
export { FiltroPeriodo } from './FiltroPeriodo';
export * from './initialValues';
export * from './options';
export * from './ordering';
export { RadioButtonComponent } from './RadioButtonComponent';
export * from './records';
export * from './selection';
