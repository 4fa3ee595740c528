import { ProfessionalDetail } from '../../../appointments';
import { useSelector } from '../../../core/store';
import { getTextos } from '../../config';
import type { APSScreenProps } from '../../routes';
import { useProfissional } from './loaders';
import { SemHorarios, stripStyle, useHorario } from './parts';
import { ScrollCallendar } from './ScrollCallendar';

export function DetalheProfissional({ route }: APSScreenProps<'DetalheProfissional'>) {
  const { idProfissional, dataSelecionada, local } = route.params;
  const title = useSelector(getTextos).tituloTelaDetalheProfissional;
  const { days, day, selectedDate, profissional, horarios, refetch, onSelectDate, ...state } = useProfissional({
    idProfissional,
    data: dataSelecionada,
    local,
  });
  const { loading, loadingHorarios, isRenewing, error, errorHorarios } = state;
  const { startOf, choose } = useHorario();
  return (
    <ProfessionalDetail
      key={idProfissional}
      title={title}
      request={{ loading, error, isRenewing, fetchData: refetch }}
      dayRequest={{ loading: loadingHorarios, error: errorHorarios, fetchData: refetch }}
      profissional={profissional}
      day={day}
      horarios={horarios}
      empty={<SemHorarios />}
      startOf={startOf}
      onPressPill={choose}
    >
      <ScrollCallendar items={days} dayToFocus={selectedDate} onSelected={onSelectDate} containerStyle={stripStyle} />
    </ProfessionalDetail>
  );
}
