// The local services read these types too, so nothing is imported here.

type Id = string | number;

export interface Nota {
  titulo?: string;
  descricao?: string;
}

interface Guia {
  idAutorizacao: Id;
  numeroPedido?: string | null;
  numeroProtocolo?: string | null;
  /** The code that a clinic asks for. */
  senhaAutorizacao?: string | null;
  descricaoTipoServico?: string;
  tipoTratamento?: string | null;
  dataSolicitacao?: string | null;
  dataAutorizacao?: string | null;
  dataValidade?: string | null;
  quantidadeEventos?: number;
}

export interface RegistroAutorizacao {
  guia?: Guia | null;
  situacao?: { descricao?: string; cor?: string } | null;
  chaveUnica?: string | null;
  nomeBeneficiario?: string;
  solicitante?: {
    chaveUnica?: string;
    nomeSolicitante?: string;
    numeroCartaoSolicitante?: string;
    idTipoSolicitante?: string;
  } | null;
}

export interface Procedimento {
  idEventoGuia?: Id;
  descricao?: string;
  situacao?: { descricao?: string } | null;
  codigo?: string;
  dataAutorizacao?: string | null;
  quantidadeSolicitada?: number;
  quantidadeAutorizada?: number | null;
  quantidadeExecutada?: number | null;
  /** Why a part was refused. */
  textoGlosa?: string | null;
  textoProcedimento?: Nota | null;
  textoObservacao?: Nota | null;
}

export interface Evento {
  descricaoAgrupador?: string;
  textos?: Nota | null;
  procedimentos?: Procedimento[] | null;
}

export interface DetalheAutorizacao extends RegistroAutorizacao {
  numeroCartaoBeneficiario?: string;
  idTipoBeneficiario?: string;
  numeroContrato?: string;
  prestador?: { nome?: string; especialidade?: string } | null;
  textoPreparo?: string | null;
  eventos?: Evento[] | null;
  textoObservacao?: Nota | null;
}

export interface AnexoAutorizacao {
  idAnexo: Id;
  titulo?: string;
  descricao?: string;
}

export interface ListaAnexos {
  tipoAnexos?: { nome?: string; anexos?: AnexoAutorizacao[] | null }[] | null;
}

export interface ParametrosAutorizacao {
  ativaTabAnexos: boolean;
  exibeAutorizacaoPDF: boolean;
}
