import { lazyScreen } from '../navigation/lazyScreen';
import { lazyStack } from '../navigation/lazyStack';
import type { ScreenName } from '../navigation/screens';
import { EnumFuncionalidade } from './ids';
import type { FuncionalidadeNavegacao } from './types';

type Key = keyof typeof EnumFuncionalidade;

/** A functionality whose stack draws its own headers, and which has a configuration of its own. */
const stack = (key: Key, component: ScreenName, name: string = key): FuncionalidadeNavegacao => ({
  id: EnumFuncionalidade[key],
  name,
  component: lazyStack(component),
  headerShow: false,
  gerarReduceConfiguracao: true,
});

const placeholder = (key: Key, name: string = key): FuncionalidadeNavegacao => ({
  id: EnumFuncionalidade[key],
  name,
  component: lazyScreen('WhitePage'),
  headerShow: true,
});

/** What opens for each functionality. Its route has the functionality's name, unless the line names another. */
export const funcionalidadesNavegacao: readonly FuncionalidadeNavegacao[] = [
  stack('CabineAtendimento', 'CabineAtendimentoStack'),
  stack('Noticias', 'NoticiasStack'),
  { ...stack('InBox', 'InboxStack'), headerShow: true },
  stack('CartaoVirtual', 'CartaoVirtualStack'),
  stack('RedeCredenciada', 'RedeCredenciadaStack'),
  stack('Medicamento', 'BuscaMedicamentoStack'),
  stack('Contatos', 'ContatosStack'),
  stack('Reembolso', 'ReembolsoStack'),
  stack('Coparticipacao', 'CoparticipacaoStack'),
  stack('Boleto', 'BoletoStack'),
  stack('AtualizacaoCadastral', 'AtualizacaoCadastralStack'),
  stack('ManuaisRevistas', 'ManuaisRevistasStack'),
  stack('Declaracao', 'DeclaracaoStack', 'Declaracoes'),
  stack('ExtratoAutorizacao', 'ExtratoAutorizacaoStack'),
  stack('MeusProtocolos', 'MeusProtocolos'),
  stack('SolicitacaoCartao', 'SolicitacaoCartaoStack'),
  stack('CancelamentoPlano', 'CancelamentoPlano'),
  { ...stack('PINSS', 'PINSSStack'), gerarReduceConfiguracao: false },
  stack('MinhasConsultas', 'MinhasConsultas'),
  stack('ExtratoUtilizacao', 'ExtratoUtilizacaoStack'),
  { ...stack('TrocarSenha', 'TrocarSenha'), gerarReduceConfiguracao: false },
  stack('ChatZorna', 'ChatZornaStack'),
  stack('ProntoAtendimentoConexa', 'ProntoAtendimentoConexaStack'),
  stack('APS', 'APSStack'),
  stack('RiruViv', 'RiruVivStack'),
  stack('MeuPerfil', 'PerfilStackScreen'),
  stack('ExtratoCotaCapital', 'ExtratoCotaCapitalStack'),
  stack('InformeRendimento', 'InformeRendimentosStack'),
  stack('ExtratoPagamento', 'DemonstrativoPagamentoStack'),
  stack('Eventos', 'EventosStack'),
  stack('Beneficios', 'BeneficiosStack'),
  stack('Informacoes', 'InformacoesStack', 'Informações'),
  { ...stack('FuncionalidadeEspecifica', 'FuncionalidadeEspecificaStack'), gerarReduceConfiguracao: false },
  { ...stack('SolicitacoesStack', 'SolicitacoesStack'), gerarReduceConfiguracao: false },
  placeholder('Agendamento'),
  placeholder('Prescricao'),
  placeholder('Alarme'),
  placeholder('Previdencia'),
  placeholder('Autorizacao'),
  placeholder('ImpostoRenda'),
  placeholder('Ouvidoria'),
  // The space at the end is part of the name.
  placeholder('InformacaoAgendamento', 'InformacaoAgendamento '),
  placeholder('LinkWeb'),
  placeholder('BuscaFarmacua'),
  placeholder('Paginas'),
  placeholder('LinkNavegadorExterno'),
  placeholder('InteracaoResponder'),
  placeholder('PagamentoCooperado'),
  placeholder('CursosCooperado'),
  placeholder('PontosCooperado'),
  placeholder('AusenciaCooperado', 'AusênciaCooperado'),
  placeholder('EventosCooperado'),
  placeholder('GraficosIndicadores'),
  placeholder('Funcionalidade_03'),
  placeholder('Funcionalidade_04'),
  placeholder('Funcionalidade_05'),
  placeholder('Emergencia'),
];
