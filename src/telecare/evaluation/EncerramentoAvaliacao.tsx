import type { TelecareRoutes } from '../../calls/routes';
import * as texts from '../../calls/texts';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { Illustration, SucessoComponent } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { getCorPrimariaAplicacao } from '../../ui/theme';
import { useLeave } from '../leave';

export function EncerramentoAvaliacao({ route }: StackScreenProps<TelecareRoutes, 'EncerramentoAvaliacao'>) {
  const { origemChamada, appAberto } = route.params;
  const leave = useLeave();
  const color = useSelector(getCorPrimariaAplicacao);
  const titulo = useSelector(texts.getTituloEncerramentoAvaliacaoTeleconsulta);
  const mensagem = useSelector(texts.getSubtituloEncerramentoAvaliacaoTeleconsulta);
  return (
    <Screen>
      <SucessoComponent
        titulo={titulo}
        mensagem={mensagem}
        imagem={<Illustration symbol="stars" badge="check_circle" width={220} height={150} fill={color} />}
        textoBotao="CONCLUIDO"
        callback={() => leave.afterCall({ origem: origemChamada, appAberto })}
      />
    </Screen>
  );
}
