export * from './favourites';
export * from './history';
export * from './legends';
export * from './search';
