export * from './actions';
export { type DocumentsState, persistor, store, useDocuments } from './container';
export { getStatusConnection, sentDoc } from './operations';
export * from './selectors';
