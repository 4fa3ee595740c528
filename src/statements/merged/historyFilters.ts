import type { Talvez } from '../../core/types';
import type { Ocorrencia } from '../../requests/types';
import {
  applyFiltrosBy,
  filtroGrupoFamiliar,
  filtroOrdem,
  filtrosSolicitacao,
  regrasSolicitacao,
} from '../../ui/filters/history';
import type { FiltroComponent } from '../../ui/filters/records';
import { isOcorrencia, timeOf } from './model';
import type { Extratos, RegistroExtrato, TipoExtrato } from './types';

/** A record of the operator or a request of the member, with the values that the filters compare. */
interface Linha<Registro> {
  registro: Registro | Ocorrencia;
  status_cor?: string;
  status_label?: Talvez<string>;
  data_registro: number;
  assunto?: Talvez<string>;
  chave_unica?: Talvez<string>;
  numero_contrato: string | null;
}

const ofOcorrencia = (ocorrencia: Ocorrencia, contrato: string | null) => ({
  status_cor: ocorrencia.status_cor,
  status_label: ocorrencia.status_label,
  assunto: ocorrencia.assunto,
  chave_unica: ocorrencia.identificador_beneficiario,
  numero_contrato: ocorrencia.numero_contrato_solicitacao || contrato,
});

const ofExtrato = ({ situacao, chaveUnica }: RegistroExtrato, assunto: Talvez<string>, contrato: string | null) => ({
  status_cor: situacao?.cor,
  status_label: situacao?.descricao,
  assunto,
  chave_unica: chaveUnica,
  numero_contrato: contrato,
});

export const toLinhas = <Registro extends RegistroExtrato>(
  extratos: Extratos<Registro>,
  { dateOf, subjectOf }: Pick<TipoExtrato<Registro>, 'dateOf' | 'subjectOf'>,
): Linha<Registro>[] =>
  extratos.flatMap(({ contrato, data }) =>
    data.map((registro) => ({
      registro,
      data_registro: timeOf(registro, dateOf),
      ...(isOcorrencia(registro)
        ? ofOcorrencia(registro, contrato)
        : ofExtrato(registro, subjectOf(registro), contrato)),
    })),
  );

const periodo: FiltroComponent = { id: '2', titulo: 'Período', tipo: 'periodo' };

export const createFiltros = (
  linhas: readonly Linha<unknown>[],
  { exibeFiltroPeriodo, contrato }: { exibeFiltroPeriodo?: boolean; contrato?: Talvez<string> },
): FiltroComponent[] => [
  filtroOrdem(regrasSolicitacao.ordens),
  ...(exibeFiltroPeriodo ? [periodo] : []),
  ...filtrosSolicitacao(linhas),
  filtroGrupoFamiliar('6', contrato),
];

export const applyFiltros = applyFiltrosBy({
  ...regrasSolicitacao,
  familia: { beneficiario: 'chave_unica', contrato: 'numero_contrato' },
});
