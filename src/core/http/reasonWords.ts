import { removeAcentuacao } from '../helpers/text';

// What a server's reason says if no content comes with it. Each operator brings words of its own: add them here, and a row to
// `response.test.ts`. An entry fits where a word begins, without capitals and accents: "nenhum" fits "Nenhuma". It may be a
// regular expression. The first of the three lists with a fitting entry decides.

/** The server couldn't look, whatever else it says: "Sem conexão" isn't nothing. */
const trouble = [
  'comunicacao',
  'conectar',
  // Not a consultation that has ended "por perda de conexão".
  '(?<!perda d[ae] )conex(ao|oes)',
  'demorou',
  'deu errado',
  'erro',
  'excesso de tempo',
  'falh',
  'fora do ar',
  'indisp',
  'instab',
  'mais tarde',
  'manutencao',
  'nao (foi possivel|consegu\\w+|deu para) (?!encontr|localiz)',
  'nao (ha|temos) (como|sistema)',
  'nao (pode|puderam) ser',
  'problemas?\\b(?! (de saude|persist))',
  'resposta (d[ao]\\b|vazia)',
  'sem (acesso|contato com|internet|previsao|resposta|retorno d|sinal|sistema)',
  'servidor',
  '(sessao|tempo|token) (.*(encerr|expir|invalid)|nao encontr)',
  '(banco|servico|sistema) .*nao (esta )?respond',
  'temporariamente',
  'tempo (esgotado|limite)',
  'time-?out',
  // Exceptions, databases and networks speak of records too.
  'arquivo de configuracao',
  '(caminho|nome) da rede',
  '(campo|relacao) ["\']',
  'driver',
  'elemento raiz',
  'nao ha suporte',
  '(operacao|tarefa) .*cancelad',
  // But not for missing data, for the place in the code, or for what the operator has written.
  'ora-(?!01403|06512|20)',
  'ponto de extremidade',
  'rota\\b',
  '(sendo|solicitacao foi) anulad',
  'soquete',
  'tabela',
];

/** The server has looked: there is nothing, or it is gone, done or paid. */
const nothing = [
  '0 (registro|resultado)',
  'baixad',
  'cancelad',
  'desist',
  'desmarcad',
  'em dia\\b',
  'encerrad',
  'excluid',
  'expirad',
  'finalizad',
  'fora da fila',
  'inexistente',
  'ja (foi |foram )?(atendid|conclu|pass|preenchid|realizad|termin)',
  'liquidad',
  'lotad',
  'nada',
  'nao (foi |foram |se )?(ach|enco\\w*tr|localiz)',
  'nao (constam?|existem?|ha|houve|possui|temo?s?)\\b',
  'nao esta (mais|na fila)',
  'nao retorn\\w+ (dado|registro|resultado)',
  'nao utilizou',
  'nenhum',
  'no (data|records?|results?)\\b',
  'pag[ao]s?\\b',
  'quitad',
  'remarcad',
  'removid',
  'retirad',
  'saiu da fila',
  'sem ',
  'transferid',
  'vazi[ao]',
];

/** The server couldn't look, unless it says that there is nothing: "Nenhum serviço encontrado. Tente novamente." */
const doubt = [
  'aguarde',
  'em (atualizacao|breve)',
  'erro',
  'exce[cdp]',
  'falha',
  'inoperante',
  'lentidao',
  'muitos acessos',
  'nao (esta )?respond',
  'nao retorn',
  'nov[ao]mente',
  'parado',
  'referencia de objeto',
  '(servicos?|sistema) .*nao (esta )?disponivel(?! para)',
  'sql',
  'tent[ae] de novo',
  // What libraries say, and servers pass on.
  'cannot',
  'connect',
  'econnreset',
  'failed with status code (?!404)',
  'gateway',
  'getaddrinfo',
  'object reference',
  'socket',
  '(task|operation) was cancel',
  'timed out',
  'unavailable',
  'unexpected',
  'went wrong',
];

const toPattern = (entries: string[]) => new RegExp(`\\b(${entries.join('|')})`);
const [ofTrouble, ofNothing, ofDoubt] = [trouble, nothing, doubt].map(toPattern);

/** "Erro ao buscar boletos pagos: nenhum registro encontrado". What follows says what has happened. */
const LABEL = /^[^:]*\b(erro|exce[cp]\w+|falha)\b.*?(:| -) /;

/** Undefined if the words leave it open. */
export function findMeaningOf(reason = '') {
  const plain = removeAcentuacao(reason).toLowerCase();
  const said = plain.replace(LABEL, '');
  if (ofTrouble.test(said)) return 'trouble';
  if (ofNothing.test(said)) return 'nothing';
  return ofDoubt.test(plain) ? 'trouble' : undefined;
}
