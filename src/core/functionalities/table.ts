import { lazyScreen } from '../navigation/lazyScreen';
import { lazyStack } from '../navigation/lazyStack';
import type { ScreenName } from '../navigation/screens';
import type { FuncionalidadeNavegacao } from './types';

/** A functionality with a stack that draws its own headers and with a configuration of its own. */
const stack = (name: string, id: string, component: ScreenName): FuncionalidadeNavegacao => ({
  id,
  name,
  component: lazyStack(component),
  headerShow: false,
  gerarReduceConfiguracao: true,
});

const placeholder = (id: string, name: string): FuncionalidadeNavegacao => ({
  id,
  name,
  component: lazyScreen('WhitePage'),
  headerShow: true,
});

/** What each functionality id opens. */
export const funcionalidadesNavegacao: readonly FuncionalidadeNavegacao[] = [
  stack('CabineAtendimento', '57', 'CabineAtendimentoStack'),
  stack('Noticias', '0', 'NoticiasStack'),
  { ...stack('InBox', '1', 'InboxStack'), headerShow: true },
  stack('CartaoVirtual', '3', 'CartaoVirtualStack'),
  stack('RedeCredenciada', '4', 'RedeCredenciadaStack'),
  stack('Medicamento', '5', 'BuscaMedicamentoStack'),
  stack('Contatos', '8', 'ContatosStack'),
  stack('Reembolso', '10', 'ReembolsoStack'),
  stack('Coparticipacao', '11', 'CoparticipacaoStack'),
  stack('Boleto', '14', 'BoletoStack'),
  stack('AtualizacaoCadastral', '16', 'AtualizacaoCadastralStack'),
  stack('ManuaisRevistas', '18', 'ManuaisRevistasStack'),
  stack('Declaracoes', '20', 'DeclaracaoStack'),
  stack('ExtratoAutorizacao', '31', 'ExtratoAutorizacaoStack'),
  stack('MeusProtocolos', '49', 'MeusProtocolos'),
  stack('SolicitacaoCartao', '50', 'SolicitacaoCartaoStack'),
  stack('CancelamentoPlano', '51', 'CancelamentoPlano'),
  { ...stack('PINSS', '52', 'PINSSStack'), gerarReduceConfiguracao: false },
  stack('MinhasConsultas', '53', 'MinhasConsultas'),
  stack('ExtratoUtilizacao', '55', 'ExtratoUtilizacaoStack'),
  { ...stack('TrocarSenha', '138', 'TrocarSenha'), gerarReduceConfiguracao: false },
  stack('ChatZorna', '46', 'ChatZornaStack'),
  stack('ProntoAtendimentoConexa', '60', 'ProntoAtendimentoConexaStack'),
  stack('APS', '61', 'APSStack'),
  stack('RiruViv', '47999', 'RiruVivStack'),
  stack('MeuPerfil', '47888', 'PerfilStackScreen'),
  stack('ExtratoCotaCapital', '501', 'ExtratoCotaCapitalStack'),
  stack('InformeRendimento', '500', 'InformeRendimentosStack'),
  stack('ExtratoPagamento', '503', 'DemonstrativoPagamentoStack'),
  stack('Eventos', '505', 'EventosStack'),
  stack('Beneficios', '502', 'BeneficiosStack'),
  stack('Informações', '504', 'InformacoesStack'),
  { ...stack('FuncionalidadeEspecifica', '9000', 'FuncionalidadeEspecificaStack'), gerarReduceConfiguracao: false },
  { ...stack('SolicitacoesStack', '90', 'SolicitacoesStack'), gerarReduceConfiguracao: false },
  placeholder('2', 'Agendamento'),
  placeholder('6', 'Prescricao'),
  placeholder('7', 'Alarme'),
  placeholder('12', 'Previdencia'),
  placeholder('13', 'Autorizacao'),
  placeholder('15', 'ImpostoRenda'),
  placeholder('17', 'Ouvidoria'),
  // The blank at the end belongs to the name.
  placeholder('89', 'InformacaoAgendamento '),
  placeholder('29', 'LinkWeb'),
  placeholder('40', 'BuscaFarmacua'),
  placeholder('41', 'Paginas'),
  placeholder('37', 'LinkNavegadorExterno'),
  placeholder('19', 'InteracaoResponder'),
  placeholder('103', 'PagamentoCooperado'),
  placeholder('110', 'CursosCooperado'),
  placeholder('106', 'PontosCooperado'),
  placeholder('105', 'AusênciaCooperado'),
  placeholder('102', 'EventosCooperado'),
  placeholder('54', 'GraficosIndicadores'),
  placeholder('32', 'Funcionalidade_03'),
  placeholder('33', 'Funcionalidade_04'),
  placeholder('34', 'Funcionalidade_05'),
  placeholder('43', 'Emergencia'),
];
