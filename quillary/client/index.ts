export { BaseApi, ClientError, RefusedError, type SavedAnswers } from './BaseApi';
export { validateEnviroment } from './environments';
