export { BaseApi, ClientError, type SavedAnswers } from './BaseApi';
export { validateEnviroment } from './environments';
