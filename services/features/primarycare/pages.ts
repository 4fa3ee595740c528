import { inDays } from '../../helpers/dates.ts';
import type { PostType } from '../content/posts.ts';
import { pageIds } from './ids.ts';

const list = (...items: string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

const pages: Record<keyof typeof pageIds, [titulo: string, picture: string, conteudo: string]> = {
  enrolment: [
    'Uma equipe que conhece você',
    'caminhada',
    `<p>No programa, você tem médica de família, enfermeira e nutricionista por perto, <strong>sem custo a mais</strong>.</p>${list('Um plano de cuidado feito com você', 'Consultas presenciais e por vídeo', 'Cursos e grupos de apoio')}<p>Participar é voluntário, e você pode sair quando quiser.</p>`,
  ],
  monitoring: [
    'Dois minutos para contar como vai',
    'coracao',
    '<p>Suas respostas ajudam a equipe a ajustar o cuidado antes da próxima consulta.</p><p>Com dor no peito ou falta de ar, não espere: <strong>ligue 192</strong>.</p>',
  ],
  visit: [
    'Aproveite bem a sua consulta',
    'coracao',
    `<p>Tenha à mão:</p>${list('um documento com foto;', 'a lista dos remédios que você usa;', 'os exames mais recentes.')}`,
  ],
  survey: ['Sua opinião conta', 'praia', '<p>São só duas perguntas. Responder não muda nada no seu plano.</p>'],
  reading: [
    'Sal na medida certa',
    'alimentacao',
    `<p>Uma colher de chá por dia basta, somando todas as refeições.</p><h3>Para começar hoje</h3>${list('Tire o saleiro da mesa.', 'Tempere com alho, limão e ervas.', 'Compare o sódio nos rótulos.')}`,
  ],
  course: [
    'Aprender em grupo faz bem',
    'caminhada',
    '<p>Os encontros são curtos e práticos. Escolha a turma que cabe na sua rotina.</p>',
  ],
  call: ['Nós ligamos para você', 'sono', '<p>Não é preciso fazer nada. Sua enfermeira liga em horário comercial.</p>'],
};

/** The orientation pages, which the programme opens by their ids. */
export const orientationPages = (): PostType => ({
  id: 6100,
  nome: 'Orientações do programa',
  posts: (Object.keys(pages) as (keyof typeof pages)[]).map((name) => {
    const [titulo, picture, conteudo] = pages[name];
    const foto_principal_url = `files/zelumar/posts/${picture}.jpg`;
    return {
      id: pageIds[name],
      titulo,
      formato: 1,
      data_publicacao: `${inDays(-20)} 09:00:00`,
      foto_principal_url,
      conteudo,
    };
  }),
});
