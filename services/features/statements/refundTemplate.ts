/*
 * Describes the steps of a refund request: person, type of refund, expenses, terms and closing.
 * The sequence is given by ordem, from 10 to 50, not by place in the array, so code that walks the
 * steps has to sort them first.
 */
import { forms } from '../../data/formIds.ts';
import type { Template } from '../../data/template.ts';

/**
 * Spread into the form step, which adds the setting for several entries, at most five.
 */
const refundForm = { idForm: forms.samples.refund, titulo: 'O que você pagou' };

/**
 * The id '701' is also written in zelumar's refund configuration, and the two must stay equal.
 */
export const refundTemplate: Template = {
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
    { tipo: 'termos', ordem: 40, titulo: 'Termos', idTermosUso: '1272' },
  ],
};
