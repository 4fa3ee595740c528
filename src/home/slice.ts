export * from './inboxSlice';
export * from './pushSlice';
