export { AppDataDriver, type CampoFormulario, EnumType } from './AppDataDriver';
