import { EnumFuncionalidade } from './ids';

/** The functionality that a box of the home feed belongs to, by the box's id. */
export const EnumSlotFuncionalidades: Readonly<Record<string, string | undefined>> = {
  '8001': EnumFuncionalidade.Boleto,
  '8002': EnumFuncionalidade.Coparticipacao,
  '8003': EnumFuncionalidade.MeusProtocolos,
  '8004': EnumFuncionalidade.MinhasConsultas,
};
