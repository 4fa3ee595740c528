import type {
  ConfiguracaoAcesso,
  ConfiguracaoAplicacao,
  ConfiguracaoFuncionalidade,
  ConfiguracaoGeral,
  Funcionalidade,
} from '../../src/core/types.ts';
import type { Template } from './template.ts';

/** Colours and pictures, in the blocks in which the application receives them. */
export type Scheme = Record<string, Record<string, string>>;

/** One sample operator as the setup service knows it. Its own file holds who it is; the features add the rest. */
export interface Operator {
  /** Short name, also the folder of its pictures. */
  key: string;
  /** Bundle id of its application in the stores. */
  ownBundle: string;
  /** The route table is added by the service. */
  aplicacao: Omit<ConfiguracaoAplicacao, 'rotas'> & { bundle: string; kxhash: string; versaoConfiguracao: string };
  tabBar: Funcionalidade[];
  dashBoard: Funcionalidade[];
  home: ConfiguracaoGeral['home'];
  configuracaoAcesso: ConfiguracaoAcesso;
  /** Routes, parameters and texts of each functionality, by its id. */
  funcionalidades: Record<string, Pick<ConfiguracaoFuncionalidade, 'rotas' | 'parametros'>>;
  mensageria: NonNullable<ConfiguracaoGeral['mensageria']>;
  templates: Template[];
  /** Colour schemes by name; the one named "" is the operator's own. Pictures are named by file. */
  schemes: Record<string, Scheme>;
}
