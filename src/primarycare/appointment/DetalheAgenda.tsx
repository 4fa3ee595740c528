import { EmptyList, ScreenFrame } from '../../components';
import type { APSScreenProps } from '../routes';
import { AgendaAPSComponent } from './AgendaAPSComponent';

export function DetalheAgenda({ route }: APSScreenProps<'DetalheAgenda'>) {
  const { agenda, ...atividade } = route.params;
  return <ScreenFrame>{agenda ? <AgendaAPSComponent agenda={agenda} {...atividade} /> : <EmptyList />}</ScreenFrame>;
}
