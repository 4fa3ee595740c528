// The slots load at every start, so they import single files of other features: the indexes would bring much more.

import type { ComponentType } from 'react';
import { MinhasConsultasRiruViv } from './slots/appointments/MinhasConsultasRiruViv';
import { BoletoRiruViv } from './slots/BoletoRiruViv';
import { CoparticipacaoRiruViv } from './slots/CoparticipacaoRiruViv';
import { Recursos } from './slots/Recursos';
import { ServicosRiruViv } from './slots/ServicosRiruViv';
import { SolicitacaoRiruViv } from './slots/SolicitacaoRiruViv';
import { Tarefas } from './slots/tasks/Tarefas';
import { EnumSlotHome, type SlotProps } from './types';

const EnumSlotFuncionalidade: { id: string; component: ComponentType<SlotProps> }[] = [
  { id: EnumSlotHome.Atalho, component: ServicosRiruViv },
  { id: EnumSlotHome.Boleto, component: BoletoRiruViv },
  { id: EnumSlotHome.Coparticipacao, component: CoparticipacaoRiruViv },
  { id: EnumSlotHome.MeusProtocolos, component: SolicitacaoRiruViv },
  { id: EnumSlotHome.MinhasConsultas, component: MinhasConsultasRiruViv },
  { id: EnumSlotHome.Tarefas, component: Tarefas },
  { id: EnumSlotHome.Recursos, component: Recursos },
];

export const getSlotComponent = (tipo: unknown) => EnumSlotFuncionalidade.find(({ id }) => id === tipo);
