import { Breadcrumbs, type PessoaAgendamento, useConfigConsultas } from '../../appointments';
import { ContactFormScreen, type ContactFormScreenProps } from '../../appointments/views/steps';

const forms = {
  ValidarDados: 'formularioValidarDados',
  ValidarDadosTeleconsulta: 'formularioValidarDadosTeleconsulta',
  OutroContatoTeleconsulta: 'formularioOutroContatoTeleconsulta',
} as const;

interface ContactStepProps extends Pick<ContactFormScreenProps, 'onSubmit'> {
  /** The ending of the keys of its texts. */
  kind: keyof typeof forms;
  beneficiario?: PessoaAgendamento;
  showTrail?: boolean;
}

/** One of the three contact forms, with its id and texts from the configuration. */
export function ContactStep({ kind, showTrail, ...props }: ContactStepProps) {
  const config = useConfigConsultas();
  const textos = config.textosFuncionalidade;
  return (
    <ContactFormScreen
      {...props}
      config={config}
      idForm={config.parametrosFuncionalidade?.formularios?.[forms[kind]]}
      title={textos?.[`tituloTela${kind}`]}
      subtitle={textos?.[`subtituloTela${kind}`]}
      button={textos?.[`labelBotaoTela${kind}`]}
      trail={showTrail && <Breadcrumbs activeStep={{ step: 2 }} />}
    />
  );
}
