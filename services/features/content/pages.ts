import { inDays } from '../../helpers/dates.ts';
import { eventData } from './events.ts';
import type { Post, PostType } from './posts.ts';

const post = (id: number, titulo: string, picture: string, text: string, more?: Partial<Post>): Post => ({
  id,
  titulo,
  formato: 1,
  data_publicacao: `${inDays(-(id % 40) - 1)} 09:00:00`,
  foto_principal_url: picture ? `files/zelumar/posts/${picture}.jpg` : undefined,
  conteudo: `<p>${text}</p>`,
  ...more,
});

const howTo = '</p><h3>Como usar</h3><p>Mostre a carteirinha do aplicativo. Vale também para os dependentes.';

const row = (cells: string[], tag = 'td') => `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;

const shares = `</p><table>
<tr><th rowspan="2">Atendimento</th><th colspan="2">Maré Baixa</th><th colspan="2">Maré Alta</th></tr>
${row(['Enfermaria', 'Apartamento', 'Enfermaria', 'Apartamento'], 'th')}
${row(['Consulta', 'R$ 28,00', 'R$ 34,00', 'R$ 19,00', 'R$ 23,00'])}
${row(['Fisioterapia', 'R$ 14,50', 'R$ 17,00', 'R$ 9,50', 'R$ 11,00'])}
${row(['Ressonância', 'R$ 1.120,00', 'R$ 1.240,00', 'R$ 890,00', 'R$ 1.015,00'])}
</table><p>Internações não têm coparticipação.`;

const benefits = (): PostType => ({
  id: 20,
  nome: 'Benefícios',
  types: [
    {
      id: 21,
      nome: 'Clube de descontos',
      types: [
        {
          id: 211,
          nome: 'Academias e esportes',
          posts: [
            post(201, 'Academia Onda Firme: 25% na mensalidade', 'caminhada', `Sem taxa de matrícula.${howTo}`, {
              categorias_nomes: ['Movimento'],
              galeria_arquivos: [
                { nome_original: 'Regulamento.pdf', url: 'files/zelumar/manual.pdf', tamanho: '2 Mb' },
              ],
            }),
            post(202, 'Aula aberta de ioga na praia', 'praia', 'Traga uma canga e água. As vagas são limitadas.', {
              categorias_nomes: ['Movimento', 'Gratuito'],
              metaDados: eventData(`${inDays(9)} 07:30:00`, 'Praia da Enseada, em frente ao posto 3'),
            }),
          ],
        },
        {
          id: 212,
          nome: 'Alimentação saudável',
          posts: [post(203, 'Cesta da Horta do Farol com 15% de desconto', 'alimentacao', `Toda semana.${howTo}`)],
        },
        { id: 213, nome: 'Óticas', posts: [] },
      ],
    },
    {
      id: 22,
      nome: 'Programas de saúde e qualidade de vida para todas as idades',
      posts: [
        post(204, 'Coração em dia', 'coracao', 'Uma enfermeira acompanha a sua pressão todos os meses, sem custo.'),
        post(205, 'Oficina do sono', 'sono', 'Quatro encontros em grupo para quem quer dormir melhor.'),
      ],
    },
    {
      id: 23,
      nome: 'Assistência em viagem',
      posts: [post(206, 'Urgências cobertas em todo o país', '', 'Longe de casa, ligue para a nossa central.')],
    },
  ],
});

const information = (): PostType => ({
  id: 40,
  nome: 'Informações',
  types: [
    {
      id: 41,
      nome: 'Entenda o seu plano',
      posts: [
        post(401, 'O que é carência?', 'praia', 'É o tempo de espera, depois da adesão, para usar cada serviço.'),
        post(
          402,
          'Como funciona a coparticipação',
          '',
          `Você paga uma pequena parte de cada consulta ou exame.${shares}`,
        ),
      ],
    },
    {
      id: 42,
      nome: 'Preparo de exames',
      posts: [post(403, 'Exames de sangue: precisa de jejum?', 'coracao', 'Nem sempre. Confira no pedido médico.')],
    },
    { id: 43, nome: 'Avisos legais' },
  ],
});

/** Benefits and information. Brisalva's one level has posts at once. */
export const pages = (): Record<string, PostType[]> => ({
  zelumar: [benefits(), information()],
  brisalva: [
    {
      id: 20,
      nome: 'Vantagens',
      posts: [
        post(201, 'Feira da Brisa: 10% em frutas e verduras', 'alimentacao', `Aos sábados, na praça.${howTo}`),
        post(202, 'Vacinas com preço especial', 'vacina', `Nas clínicas parceiras.${howTo}`),
      ],
    },
  ],
});
