import { beneficiariosOf, type Member } from '../../data/members.ts';

interface Question {
  idQuestao: number;
  questao: string;
  textoAjuda?: string;
  alternativas: { idAlternativa: number; resposta: string }[];
  /** The id of the right answer. It is never sent to the application. */
  certa: number;
}

const months = 'janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro'.split(' ');
const otherPlans = ['Zelumar Farol Executivo', 'Zelumar Ilha Familiar', 'Nenhum destes'];

/** Each question numbers its alternatives from 1, so an answer means nothing without its question. */
function question(idQuestao: number, questao: string, right: string, wrong: string[], textoAjuda?: string): Question {
  const certa = (idQuestao % (wrong.length + 1)) + 1;
  const answers = [...wrong.slice(0, certa - 1), right, ...wrong.slice(certa - 1)];
  const alternativas = answers.map((resposta, index) => ({ idAlternativa: index + 1, resposta }));
  return { idQuestao, questao, textoAjuda, alternativas, certa };
}

/**
 * Three questions that only this member can answer; none for a member without a contract, of whom too little is known.
 */
export function questionnaireFor({ payload }: Member): Question[] {
  const [own] = beneficiariosOf(payload);
  if (!own) return [];
  const [year, month] = String(own.dadosPessoais?.dataNascimento).split('-').map(Number);
  const monthAfter = (count: number) => months[(month - 1 + count) % 12];
  return [
    question(61, 'Em que mês você nasceu?', monthAfter(0), [monthAfter(3), monthAfter(5), monthAfter(8)]),
    question(62, 'Em que ano você nasceu?', `${year}`, [year - 4, year + 1, year + 7].map(String)),
    question(
      63,
      'Qual é o seu plano?',
      own.dadosDoPlano?.descricao ?? '',
      otherPlans,
      'O nome do plano está na frente da carteirinha.',
    ),
  ];
}
