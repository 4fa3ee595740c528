/*
 * Defines the form and the three-step template for asking for an authorisation; the template takes
 * the form's id from the form itself, so the two stay linked when the id changes.
 */
import type { Template } from '../../../data/template.ts';
import { type Form, formOf } from '../../forms/data/definition.ts';

/**
 * Fields written after the spread replace those of formOf; the id stands before it.
 */
export const authorisationForm: Form = {
  id: '5f4202000000000000000731',
  ...formOf('brisalva'),
  nome: 'Pedido de autorização',
  components: [
    { key: 'procedimento', type: 'text', label: 'Exame ou tratamento', validate: { required: true }, data: {} },
    { key: 'medico', type: 'text', label: 'Quem pediu', data: {} },
    { key: 'pedido', type: 'file', label: 'Foto do pedido', data: {} },
  ],
};

/**
 * The configuration names this template by idTemplateSolicitacao, '731', so both places must
 * change together.
 */
export const authorisationTemplate: Template = {
  chave: 'autorizacao',
  idTemplateSolicitacao: '731',
  idConfigClienteAssunto: '4731',
  steps: [
    { tipo: 'grupo_familiar', ordem: 1, titulo: 'Para quem é?' },
    {
      tipo: 'formulario',
      ordem: 2,
      titulo: 'Pedido médico',
      idSolicitacaoTemplateStep: '7312',
      formulario: { idForm: authorisationForm.id, titulo: 'Pedido médico' },
    },
    {
      tipo: 'encerramento',
      ordem: 3,
      titulo: 'Pedido enviado',
      descricao: 'Respondemos em até 3 dias úteis.',
      mostraProtocolo: true,
    },
  ],
};
