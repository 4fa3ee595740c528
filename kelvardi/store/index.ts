export * from './actions';
export { persistor, store, useDocuments } from './container';
export { getStatusConnection, sentDoc } from './operations';
export * from './selectors';
