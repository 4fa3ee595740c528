/*
 * Defines a form for reporting wrong provider data, and a template of two steps around it. The
 * first step names the form through `correctionForm.id`, which is why the form is declared before
 * the template; the second closes the request with a thank-you. Three fields show what is on
 * record, and the radio button tells which part is wrong.
 */
import { forms } from '../../../data/formIds.ts';
import type { Template } from '../../../data/template.ts';
import { type Field, type Form, formOf, options } from '../../forms/data/definition.ts';

/**
 * `from` names a field of the provider record, so `telefone_primario` becomes
 * `json.prestador.telefone_primario`. The names passed below are also keys in the result of
 * `toDetail`, so a rename must touch both places.
 */
const prefilled = (key: string, label: string, from: string): Field => ({
  key,
  type: 'text',
  label,
  keyCustom: `json.prestador.${from}`,
  data: {},
});

export const correctionForm: Form = {
  id: forms.zelumar.providerCorrection,
  ...formOf('zelumar'),
  nome: 'Correção de dados do prestador',
  components: [
    { ...prefilled('prestador', 'Prestador', 'nome_prestador'), dataListLabel: true, validate: { required: true } },
    prefilled('endereco', 'Endereço', 'endereco'),
    prefilled('telefone', 'Telefone', 'telefone_primario'),
    {
      key: 'problema',
      type: 'radio',
      label: 'O que está errado?',
      validate: { required: true },
      data: { sourceType: 'values', sourceValues: options('O telefone', 'O endereço', 'Não atende mais o plano') },
    },
    { key: 'detalhes', type: 'textarea', label: 'Quer contar mais?', rows: 3, data: {} },
  ],
};

export const correctionTemplate: Template = {
  chave: 'correcao-prestador',
  idTemplateSolicitacao: '741',
  idConfigClienteAssunto: '41',
  steps: [
    {
      tipo: 'formulario',
      ordem: 1,
      titulo: 'Corrigir dados',
      idSolicitacaoTemplateStep: '7411',
      formulario: { idForm: correctionForm.id, titulo: 'Dados do prestador' },
    },
    {
      tipo: 'encerramento',
      ordem: 2,
      titulo: 'Obrigado por avisar',
      descricao: 'Vamos conferir os dados com o prestador.',
      mostraProtocolo: true,
    },
  ],
};
