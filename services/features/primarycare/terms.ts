import type { Terms } from '../terms/data.ts';

export const termIds = { zelumar: '1261', brisalva: '2361' };

export const programmeTerms: Terms[] = Object.values(termIds).map((id) => ({
  id_termo_uso: `9${id}`,
  id_termo_uso_plat: id,
  versao: '1.4',
  data_publicacao: '2026-06-02T12:00:00.000Z',
  conteudo_termo_uso: `<h3>Sua participação</h3>
<p>Participar do programa é voluntário e não tem custo. Você pode sair quando quiser, sem mudar nada no seu plano.</p>
<h3>Seus dados de saúde</h3>
<p>A equipe do programa consulta seus atendimentos, suas medidas e suas respostas, só para planejar o seu cuidado.</p>`,
  sempre_exibir: false,
}));
