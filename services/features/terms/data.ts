/*
 * Keeps the terms of use as an array of HTML fragments, put together once when the module loads.
 * The longer texts come from two pieces: a template that takes the operator's name, and a run of
 * numbered extra clauses that the first entry appends. Short texts stand inline, and the terms of
 * `primarycare` are spread in at the end. The terms feature searches the array by
 * `id_termo_uso_plat` and compares `id_termo_uso` and `versao` with what the application sends.
 */
import { programmeTerms } from '../primarycare/terms.ts';

/**
 * One version of one document. The route for the latest version returns the whole object, so a
 * field added here reaches the application too.
 */
export interface Terms {
  /**
   * Has to come back with an acceptance. The confirming route compares it as text, so 90017 and
   * '90017' both match.
   */
  id_termo_uso: string;
  /** The document; `id_termo_uso` is one version of it. */
  id_termo_uso_plat: string;
  /**
   * A label that is compared for equality and has no order: '3.2', 'A' and 'B' all occur. Once it
   * changes, earlier acceptances of the document no longer count.
   */
  versao: string;
  /**
   * The entries below give it in UTC, so 08:00 there is 05:00 in São Paulo.
   */
  data_publicacao?: string;
  /**
   * An HTML fragment, without a document around it.
   */
  conteudo_termo_uso: string;
  /** Shown every time, even after it was accepted. */
  sempre_exibir: boolean;
}

/**
 * Sections 1 to 4 are numbered by hand, and the first entry goes on with 5. A section added here
 * means renumbering that heading and the ones in `longText`.
 */
const sections = (operator: string) => `
<h2>1. Para que serve este aplicativo</h2>
<p>O aplicativo da <strong>${operator}</strong> é um canal de atendimento. Ele não substitui consulta, diagnóstico nem orientação
de profissional de saúde. <em>Em caso de emergência, ligue 192.</em></p>
<h2>2. Seus dados</h2>
<p>Tratamos os dados necessários para prestar os serviços do seu plano:</p>
<ul>
<li>dados de cadastro, como nome, CPF e contatos;</li>
<li>dados do contrato e da utilização do plano;</li>
<li>dados do aparelho, para a segurança do seu acesso.</li>
</ul>
<p>Você pode pedir acesso, correção ou exclusão dos seus dados pela <a href="https://privacidade.example">página de privacidade</a>.</p>
<h2>3. Sua senha</h2>
<p>A senha é pessoal. Não a compartilhe com ninguém, nem com a nossa equipe.</p>
<h2>4. Mudanças nestes termos</h2>
<p>Quando estes termos mudarem, avisaremos aqui no aplicativo e pediremos um novo aceite.</p>`;

/**
 * `index` starts at 0, so the headings run from 5.1 to 5.12. The clauses are joined here because
 * an array put straight into a template would bring commas between them.
 */
const longText = Array.from(
  { length: 12 },
  (_, index) => `<h3>5.${index + 1} Condições complementares</h3>
<p>As regras deste item valem para todos os beneficiários do contrato, titulares e dependentes, durante toda a vigência,
e não reduzem nenhum direito previsto na legislação de saúde suplementar ou de proteção ao consumidor.</p>`,
).join('');

/**
 * `find` takes the first entry with a matching `id_termo_uso_plat`, so that id has to be unique,
 * `programmeTerms` included: a second entry with the same one would never be served. A new version
 * therefore replaces its entry and isn't added beside it.
 */
export const terms: Terms[] = [
  {
    id_termo_uso: '90017',
    id_termo_uso_plat: '1201',
    versao: '3.2',
    data_publicacao: '2026-11-18T08:00:00.000Z',
    conteudo_termo_uso: `${sections('Zelumar Saúde')}<h2>5. Condições complementares</h2>${longText}`,
    sempre_exibir: false,
  },
  {
    id_termo_uso: '90018',
    id_termo_uso_plat: '1202',
    versao: '1.0',
    data_publicacao: '2026-02-03T12:30:00.000Z',
    conteudo_termo_uso:
      '<p>A teleconsulta é feita por vídeo, em lugar reservado, com documento de identidade à mão. O atendimento fica registrado no seu prontuário.</p>',
    sempre_exibir: true,
  },
  {
    id_termo_uso: '90019',
    id_termo_uso_plat: '1203',
    versao: '2.1',
    data_publicacao: '2026-05-12T12:30:00.000Z',
    conteudo_termo_uso:
      '<p>O Programa Marés acompanha gestantes e recém-nascidos, sem custo. Ao participar, você permite que a equipe do programa consulte seus atendimentos e fale com você. Pode sair quando quiser.</p>',
    sempre_exibir: false,
  },
  {
    id_termo_uso: '90070',
    id_termo_uso_plat: '1270',
    versao: '2.1',
    data_publicacao: '2026-05-11T12:00:00.000Z',
    conteudo_termo_uso:
      '<p>Declaro que as informações e os documentos desta solicitação são verdadeiros.</p><p>Sei que a Zelumar pode pedir outros documentos antes de responder.</p>',
    sempre_exibir: true,
  },
  {
    id_termo_uso: '90071',
    id_termo_uso_plat: '1271',
    versao: '1.0',
    data_publicacao: '2026-08-20T12:00:00.000Z',
    conteudo_termo_uso:
      '<p>Responder é voluntário. Suas respostas servem só para melhorar o atendimento e não mudam nada no seu plano.</p>',
    sempre_exibir: false,
  },
  {
    id_termo_uso: '90072',
    id_termo_uso_plat: '1272',
    versao: '1.0',
    data_publicacao: '2026-02-03T12:30:00.000Z',
    conteudo_termo_uso:
      '<p>Declaro que paguei estas despesas e que não pedi reembolso delas em outro lugar.</p><p>Vou guardar os recibos originais por um ano, porque a Zelumar pode pedir para vê-los.</p>',
    sempre_exibir: true,
  },
  {
    id_termo_uso: '90053',
    id_termo_uso_plat: '1253',
    versao: '1.4',
    data_publicacao: '2026-06-09T12:00:00.000Z',
    conteudo_termo_uso:
      '<p>O horário marcado fica reservado para você. Se não puder ir, cancele pelo aplicativo com <strong>24 horas</strong> de antecedência.</p><p>Seus dados de contato são enviados à clínica apenas para esta consulta.</p>',
    sempre_exibir: false,
  },
  {
    id_termo_uso: '91053',
    id_termo_uso_plat: '2353',
    versao: 'B',
    data_publicacao: '2026-04-02T12:00:00.000Z',
    conteudo_termo_uso:
      '<p>Guardamos o horário só para você. Se surgir um imprevisto, avise por aqui: outra família pode estar esperando.</p>',
    sempre_exibir: true,
  },
  {
    id_termo_uso: '91054',
    id_termo_uso_plat: '2354',
    versao: 'A',
    data_publicacao: '2026-04-02T12:00:00.000Z',
    conteudo_termo_uso:
      '<p>A conversa por vídeo vale como consulta e fica no seu prontuário. Se for preciso examinar de perto, marcamos uma visita.</p>',
    sempre_exibir: false,
  },
  {
    id_termo_uso: '91003',
    id_termo_uso_plat: '2301',
    versao: 'A',
    data_publicacao: '2026-03-09T12:00:00.000Z',
    conteudo_termo_uso: sections('Brisalva Vida'),
    sempre_exibir: false,
  },
  ...programmeTerms,
];
