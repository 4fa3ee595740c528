import { CalendarChooser } from './CalendarChooser';
import type { CalendarChooserProps } from './useCalendarChooser';

interface SaveCalendarModalProps extends Pick<CalendarChooserProps, 'data' | 'visible' | 'onClose'> {
  titulo?: string;
  descricao?: string;
  nota?: string;
}

const texts = {
  question: 'Qual calendário você quer salvar seu evento?',
  savedTitle: 'Evento salvo',
  savedMessage: 'Evento salvo no calendário do dispositivo',
  failure: 'Erro ao salvar evento no calendário do dispositivo. Tente novamente',
};

export function SaveCalendarModal({
  titulo = 'Evento',
  descricao = 'Evento',
  nota = 'Evento',
  ...props
}: SaveCalendarModalProps) {
  return <CalendarChooser {...props} event={{ title: titulo, description: descricao, notes: nota }} texts={texts} />;
}
