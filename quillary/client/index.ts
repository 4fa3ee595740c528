export { BaseApi, type SavedAnswers } from './BaseApi';
export { validateEnviroment } from './environments';
