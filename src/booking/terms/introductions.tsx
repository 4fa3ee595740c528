import { getTextos, setPrimeiroAcessoProntoAtendimento, setPrimeiroAcessoTeleconsulta } from '../../appointments';
import { useDispatch, useSelector } from '../../core/store';
import { Illustration } from '../../ui/feedback/illustrations';
import type { DrawingProps } from '../../ui/icons/SvgIcon';
import { Intro, type IntroPage } from './Intro';

const pictures = {
  img_helper_teleconsulta1: (props: DrawingProps) => <Illustration symbol="videocam" badge="stethoscope" {...props} />,
  img_helper_teleconsulta2: (props: DrawingProps) => (
    <Illustration symbol="notifications_active" badge="call" {...props} />
  ),
  img_helper_teleconsulta3: (props: DrawingProps) => (
    <Illustration symbol="prescriptions" badge="check_circle" {...props} />
  ),
};

function usePages(flow: 'Teleconsulta' | 'ProntoAtendimento'): IntroPage[] {
  const textos = useSelector(getTextos);
  return ([1, 2, 3] as const).map((id) => ({
    id,
    title: textos?.[`tituloIntro${flow}Passo${id}`],
    description: textos?.[`descricaoIntro${flow}Passo${id}`],
    image: pictures[`img_helper_teleconsulta${id}`],
  }));
}

const seen = { primeiroAcesso: false };

export function IntroTeleconsulta() {
  const dispatch = useDispatch();
  return <Intro data={usePages('Teleconsulta')} onFinish={() => dispatch(setPrimeiroAcessoTeleconsulta(seen))} />;
}

export function IntoProntoAtendimento() {
  const dispatch = useDispatch();
  const pages = usePages('ProntoAtendimento');
  return <Intro data={pages} onFinish={() => dispatch(setPrimeiroAcessoProntoAtendimento(seen))} />;
}
