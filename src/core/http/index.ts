export * from './appInfo';
export * from './BaseApi';
export * from './endSession';
export * from './envelope';
export * from './guards';
export * from './response';
