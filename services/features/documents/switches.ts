/*
 * Holds the faults that can be provoked in the storage and the control section that turns them on.
 * The routes read the same `switches` object that the buttons change, so a press takes effect
 * without a restart.
 */
import { section } from '../../server/sections.ts';

/**
 * `Switches` is derived from this object, so a new fault needs its harmless value here, which
 * `reset` then restores.
 */
const normal = { bytesPerSecond: 0, wrongSize: false, wrongTag: false, expired: false };

export type Switches = typeof normal;

/**
 * The keys are bytes per second; 0 lifts the limit.
 */
const speeds = { 0: 'Sem limite', 20000: '20 KB/s', 200000: '200 KB/s', 2000000: '2 MB/s' };

/** The storage's faults, and their section of the control page. */
export function makeSwitches() {
  const switches = { ...normal };
  // Copies into the existing object. Replacing it would leave the routes with the old one.
  const reset = () => void Object.assign(switches, normal);
  const turnOn = (label: string, fault: Partial<Switches>) => ({ label, press: () => Object.assign(switches, fault) });
  // A fault that is off yields `false`, which `show` leaves out.
  const describe = () => [
    switches.bytesPerSecond > 0 && `Recebe a ${switches.bytesPerSecond / 1000} KB/s`,
    switches.wrongSize && 'Informa um tamanho errado',
    switches.wrongTag && 'Informa uma etiqueta errada',
    switches.expired && 'Assina endereços já vencidos',
  ];
  const control = section({
    name: 'storage',
    title: 'Armazenamento de documentos',
    fields: { speed: { label: 'Velocidade', choices: speeds, initial: '200000' } },
    buttons: {
      throttle: { label: 'Limitar', press: ({ speed }) => (switches.bytesPerSecond = Number(speed)) },
      wrongSize: turnOn('Tamanho errado', { wrongSize: true }),
      wrongTag: turnOn('Etiqueta errada', { wrongTag: true }),
      expired: turnOn('Endereço vencido', { expired: true }),
      normal: { label: 'Voltar ao normal', press: reset },
    },
    show: () => describe().flatMap((text) => (text ? { text } : [])),
    reset,
  });
  return { switches, control };
}
