import { getTextos } from '../../appointments';
import { EmptyList } from '../../components';
import { useSelector } from '../../core/store';

export const stripStyle = { marginBottom: 10 };

export function SemHorarios() {
  const textos = useSelector(getTextos);
  return <EmptyList titulo={textos?.tituloVazioHorarios} mensagem={textos?.textoVazioHorarios} />;
}
