import { useConfigConsultas } from '../../appointments';
import { SucessoComponent } from '../../components';
import { useSelector } from '../../core/store';
import { Illustration } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { getCorPrimariaAplicacao } from '../../ui/theme';
import { useBookingNavigation } from '../routes';

export function SucessoAlterarResponsavel() {
  const navigation = useBookingNavigation();
  const textos = useConfigConsultas().textosFuncionalidade;
  const color = useSelector(getCorPrimariaAplicacao);
  const { idAgenda } = useSelector((state) => state.minhasConsultas.fluxoAlterarReponsavelAtendimento.agenda);

  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        imagem={<Illustration symbol="person" badge="check_circle" fill={color} />}
        titulo={textos?.tituloSucessoAlterarResponsavelAtendimento}
        mensagem={textos?.textoSucessoAlterarResponsavelAtendimento}
        textoBotao={textos?.textoBotaoSucessoAlterarResponsavelAtendimento || undefined}
        callback={() => navigation.popTo('Detalhe_53', { idAgenda })}
      />
    </Screen>
  );
}
