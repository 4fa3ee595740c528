export { BaseApi, type SavedAnswers } from './BaseApi';
export { getEnviroment, validateEnviroment } from './environments';
export { withTimeout } from './withTimeout';
