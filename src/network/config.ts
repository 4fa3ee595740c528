import { textsOver } from '../core/config/texts';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { useConfig } from '../core/functionalityConfig/useConfig';
import type { RootState } from '../core/store';
import type { ConfiguracaoFuncionalidade } from '../core/types';
import type { PickerRoute } from './routes';
import type { ParametrosRede } from './types';

type ConfigRede = ConfiguracaoFuncionalidade & { parametros?: Partial<ParametrosRede> };

const { RedeCredenciada } = EnumFuncionalidade;
const notLoaded: ConfigRede = {};

/** Lays the operator's texts over those that members read otherwise. */
const layTexts = textsOver({
  labelTipoPesquisaEspecialidade: 'Especialidade',
  labelTipoPesquisaNome: 'Nome',
  labelBotaoSelecaoPlano: 'Plano',
  labelBotaoSelecaoRegiao: 'Localização',
  labelBotaoSelecaoTipoPrestador: 'Tipo de prestador',
  labelBotaoSelecaoEspecialidade: 'Especialidade',
  labelBotaoPesquisar: 'BUSCAR',
  labelGrupoMeusPlanos: 'Meus planos',
  labelGrupoOutrosPlanos: 'Outros planos',
  labelBotaoLigar: 'Ligar',
  labelBotaoSalvarFavorito: 'Salvar',
  labelBotaoFavoritoSalvo: 'Salvo',
  labelBotaoRotas: 'Rotas',
  labelBotaoCorrigir: 'Corrigir',
  labelBotaoHorarioAtendimento: 'Horários de atendimento',
  labelBotaoEquipeMedica: 'Corpo clínico',
  labelBotaoPlanosAtendidos: 'Planos atendidos',
  labelBotaoEspecialidades: 'Especialidades',
  labelBotaoMaisDetalhes: 'Mais informações',
});

export function useConfigRede(options?: Parameters<typeof useConfig>[1]) {
  const config = useConfig<ParametrosRede>(RedeCredenciada, options);
  return { ...config, textosFuncionalidade: layTexts(config.textosFuncionalidade) };
}

const getSlice = selectConfigFuncionalidade(RedeCredenciada);

export const getConfigRedeCredenciada = (state: RootState): ConfigRede => getSlice(state)?.data ?? notLoaded;

/** The routes that give the pickers their options. */
export const optionRoutes = {
  SelecaoPlano: 'listaPlanos',
  SelecaoRegiao: 'listaEstados',
  SelecaoCidade: 'listaCidades',
  SelecaoBairro: 'listaBairros',
  SelecaoTipoPrestador: 'tipoPrestador',
  SelecaoEspecialidade: 'listaEspecialidades',
  SelecaoSubespecialidade: 'listaSubespecialidades',
} as const satisfies Record<PickerRoute, string>;

/** An operator may lack some pickers. The member is then not asked for what they would choose. */
export const hasPicker = (picker: PickerRoute) => (state: RootState) =>
  Boolean(getConfigRedeCredenciada(state).rotas?.[optionRoutes[picker]]);

const parameter =
  <Name extends keyof ParametrosRede>(name: Name) =>
  (state: RootState): ParametrosRede[Name] | undefined => {
    const parametros: Partial<ParametrosRede> | undefined = getConfigRedeCredenciada(state).parametros;
    return parametros?.[name];
  };

export const getParamUtilizaSecoesRedeCredenciada = parameter('utilizaSecoes');
export const getParamAgrupaEspecialidadesRedeCredenciada = parameter('agrupaEspecialidades');
export const getParamQuantidadeItensHistoricoRedeCredenciada = parameter('quantidadeItensHistorico');
export const getParamExibeSecoesVaziasRedeCredenciada = parameter('exibeSecoesVazias');
export const getParamEspecialidadeObrigatorioRedeCredenciada = parameter('especialidadeObrigatorio');
export const getParamTipoPrestadorObrigatorioRedeCredenciada = parameter('tipoPrestadorObrigatorio');
export const getParamFormatacaoTextoRedeCredenciada = parameter('formatacaoTexto');
export const getTextosRedeCredenciada = (state: RootState) =>
  layTexts(getConfigRedeCredenciada(state).parametros?.textos);
