import { type Field, type Form, formOf, text } from '../../forms/data/definition.ts';

const telefone = text('telefone', 'Celular', {
  inputMask: '(##) #####-####',
  sendMask: true,
  inputType: 'number',
  validate: { required: true, predefined: 'cel' },
});
const email = text('email', 'E-mail', { inputType: 'email', validate: { predefined: 'email' } });
const nome = text('nome', 'Nome completo', { validate: { required: true } });

/** Filled with what is known of the patient. */
export const ownContacts = [telefone, email].map((field) => ({
  ...field,
  keyCustom: `json.beneficiario.dadosPessoais.${field.key}`,
}));

const formsOf = (operator: 'zelumar' | 'brisalva', prefix: string) => {
  const form = (n: number, title: string, components: Field[]): Form => ({
    id: `${prefix}00000000000000053${n}`,
    ...formOf(operator),
    nome: title,
    components,
  });
  return {
    formularioValidarDados: form(1, 'Contato do paciente', ownContacts),
    formularioValidarDadosTeleconsulta: form(2, 'Contato para a teleconsulta', ownContacts),
    formularioOutroContatoTeleconsulta: form(3, 'Outro contato', [nome, telefone, email]),
  };
};

/** By the names under which the configuration holds their ids. */
export const contactFormsOf = { zelumar: formsOf('zelumar', '5f4101'), brisalva: formsOf('brisalva', '5f4202') };

export const contactForms = Object.values(contactFormsOf).flatMap((forms) => Object.values(forms));
