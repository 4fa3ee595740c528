import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  BlocksSkeleton,
  type DadosNovaConsulta,
  ProfessionalList,
  useBreadcrumbs,
  useConfigConsultas,
} from '../../appointments';
import { Frame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { isInPerson } from '../review/request';
import { type BookingRoutes, useBookingNavigation } from '../routes';
import { StepFrame } from '../StepFrame';
import { ScrollCallendar, SemHorarios, stripStyle } from './ScrollCallendar';
import { criteriaOf, useDay, useDays } from './useDays';
import { useHorario } from './useHorario';

const PLACE_STEP = 4;

/** A search by name leaves out the place that was chosen before. Then the trail doesn't name it beside these times. */
function useTrailWithoutPlace({ nomeProfissional, localIndefinido, local }: DadosNovaConsulta) {
  const { updateOption } = useBreadcrumbs();
  const isLeftOut = Boolean(nomeProfissional) && !localIndefinido;
  const hide = useCallback(() => {
    if (!isLeftOut) return;
    updateOption({ step: PLACE_STEP, name: 'Local' });
    return () => updateOption({ step: PLACE_STEP, name: local.descricao ?? 'Local' });
  }, [isLeftOut, local, updateOption]);
  useFocusEffect(hide);
}

export function ListaProfissionais({ route }: Pick<StackScreenProps<BookingRoutes, 'ListaProfissionais'>, 'route'>) {
  const isPreloaded = route.params?.profissionaisAgendasPrecarregados;
  const navigation = useBookingNavigation();
  const config = useConfigConsultas();
  const preloaded = useSelector((state) => state.minhasConsultas.profissionaisAgendas);
  const { chosen, startOf, choose } = useHorario();
  const { tipoAgenda, paciente, nomeProfissional } = chosen;
  useTrailWithoutPlace(chosen);
  // After a search by name somebody with two specialties has a card for each.
  const isAnyEspecialidade = chosen.especialidade.id === '';

  const payloadOf = (data = '') => ({
    tipoAgenda: tipoAgenda.id,
    paciente,
    data,
    ...criteriaOf(chosen),
    nomeProfissional,
  });
  const first = useDays(payloadOf(), { found: isPreloaded ? preloaded : undefined });
  const picked = useDay(payloadOf);
  const days = first.data ?? [];
  const day = picked.day ?? days[0]?.data;

  return (
    <StepFrame
      title="Selecionar horário"
      step={isInPerson(chosen) ? 5 : 4}
      config={config}
      request={first}
      skeleton={<BlocksSkeleton bar={60} count={15} height={90} />}
    >
      {days.length > 0 && (
        <ScrollCallendar
          items={days}
          dayToFocus={day}
          maxDates={config.parametrosFuncionalidade?.maxDiasVerMais}
          onSelected={picked.select}
          containerStyle={stripStyle}
        />
      )}
      <Frame request={picked.request} skeleton={<BlocksSkeleton count={15} height={150} />}>
        <ProfessionalList
          day={day}
          profissionais={picked.day ? picked.profissionais : (days[0]?.profissionais ?? [])}
          empty={<SemHorarios />}
          showsEspecialidade={isAnyEspecialidade}
          startOf={startOf}
          onPressPill={choose}
          onPressCard={({ id, localAtendimento, especialidade }) =>
            navigation.navigate('DetalheProfissional', {
              idProfissional: id,
              dataSelecionada: day,
              idLocal: localAtendimento?.id,
              idEspecialidade: isAnyEspecialidade ? especialidade?.id : undefined,
            })
          }
        />
      </Frame>
    </StepFrame>
  );
}
