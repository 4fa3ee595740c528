/*
 * Keeps the request recipes of the sample operators under each operator's key, with an empty list
 * for one that offers none. A recipe is static data apart from its form id, which comes from
 * forms. Its ids are repeated in other data: the refund recipe's '701' and '31' are also
 * idTemplateSolicitacao and idTipoOcorrencia of functionality '10', so they change together.
 */
import { forms } from './formIds.ts';

interface RequestForm {
  idForm: string;
  titulo: string;
  descricao?: string;
  entradasMultiplas?: boolean;
  entradasMaximas?: number;
}

interface Step {
  tipo: 'grupo_familiar' | 'template_tipo' | 'formulario' | 'termos' | 'encerramento' | 'identificacao';
  /**
   * Gives the sequence, since the array does not: the refund steps are written 50, 10, 20, 30, 40.
   * The gaps of ten let a step be inserted without renumbering.
   */
  ordem: number;
  titulo: string;
  descricao?: string;
  idSolicitacaoTemplateStep?: string;
  formulario?: RequestForm;
  solicitacaoTemplateTipo?: {
    idSolicitacaoTemplateTipo: string;
    assunto: string;
    instrucoes?: string;
    formulario?: RequestForm;
  }[];
  idTermosUso?: string;
  mostraProtocolo?: boolean;
}

interface Template {
  chave: string;
  idTemplateSolicitacao: string;
  idConfigClienteAssunto: string;
  steps: Step[];
}

/**
 * Spread first into the expenses step, which then adds its own description and the limit of five
 * entries; a key written after the spread wins over one from here.
 */
const refundForm = { idForm: forms.samples.refund, titulo: 'O que você pagou' };

/** Recipes for requests, by the key of their operator. */
export const templates: Record<string, Template[]> = {
  zelumar: [
    {
      chave: 'reembolso',
      idTemplateSolicitacao: '701',
      idConfigClienteAssunto: '31',
      // Out of order, as operators leave them after an edit.
      steps: [
        {
          tipo: 'encerramento',
          ordem: 50,
          titulo: 'Pedido enviado',
          descricao: 'Respondemos em até 10 dias úteis.',
          mostraProtocolo: true,
        },
        { tipo: 'grupo_familiar', ordem: 10, titulo: 'Para quem é o reembolso?' },
        {
          tipo: 'template_tipo',
          ordem: 20,
          titulo: 'Tipo de reembolso',
          descricao: 'Em dúvida? Escolha "Outras despesas".',
          idSolicitacaoTemplateStep: '7012',
          solicitacaoTemplateTipo: [
            {
              idSolicitacaoTemplateTipo: '1',
              assunto: 'Consulta fora da rede',
              instrucoes: '<p>Tenha a <b>nota fiscal</b> em mãos.</p>',
            },
            { idSolicitacaoTemplateTipo: '2', assunto: 'Exame fora da rede' },
            { idSolicitacaoTemplateTipo: '3', assunto: 'Outras despesas de saúde que não estão na tabela do plano' },
          ],
        },
        {
          tipo: 'formulario',
          ordem: 30,
          titulo: 'Despesas',
          idSolicitacaoTemplateStep: '7013',
          formulario: {
            ...refundForm,
            descricao: 'Uma entrada para cada recibo.',
            entradasMultiplas: true,
            entradasMaximas: 5,
          },
        },
        { tipo: 'termos', ordem: 40, titulo: 'Termos', idTermosUso: '1202' },
      ],
    },
  ],
  brisalva: [],
};
