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
  const { days, day, profissional, horarios, loading, loadingHorarios, error, errorHorarios, refetch, onSelectDate } =
    useProfissional({ idProfissional, data: dataSelecionada, local });
  const { startOf, choose } = useHorario();
  return (
    <ProfessionalDetail
      key={idProfissional}
      title={title}
      request={{ loading, error, fetchData: refetch }}
      dayRequest={{ loading: loadingHorarios, error: errorHorarios, fetchData: refetch }}
      profissional={profissional}
      day={day}
      horarios={horarios}
      empty={<SemHorarios />}
      startOf={startOf}
      onPressPill={choose}
    >
      <ScrollCallendar
        items={days}
        dayToFocus={dataSelecionada}
        onSelected={onSelectDate}
        containerStyle={stripStyle}
      />
    </ProfessionalDetail>
  );
}
