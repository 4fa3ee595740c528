import { getTextos, setPrimeiroAcessoProntoAtendimento, setPrimeiroAcessoTeleconsulta } from '../../appointments';
import { useDispatch, useSelector } from '../../core/store';
import { Intro, type IntroPage } from './Intro';
import { introPictures } from './pictures';

function usePages(flow: 'Teleconsulta' | 'ProntoAtendimento'): IntroPage[] {
  const textos = useSelector(getTextos);
  return ([1, 2, 3] as const).map((id) => ({
    id,
    title: textos?.[`tituloIntro${flow}Passo${id}`],
    description: textos?.[`descricaoIntro${flow}Passo${id}`],
    image: introPictures[`img_helper_teleconsulta${id}`],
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
