export * from './access';
export * from './bundleInForce';
export * from './environment';
export * from './selectors';
export * from './slice';
