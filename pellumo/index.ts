export { AppDataDriver, type CampoFormulario, EnumType } from './AppDataDriver';
export { Conectividade } from './Conectividade';
export { Configurador } from './Configurador';
