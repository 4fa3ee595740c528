import { CalendarChooser } from '../../ui/saveCalendar';
import type { CalendarChooserProps } from '../../ui/saveCalendar/useCalendarChooser';

interface SelectCalendarModalProps extends Pick<CalendarChooserProps, 'data' | 'visible' | 'onClose'> {
  nomeProfissional?: string;
  especialidade?: string;
}

const texts = {
  question: 'Qual calendário você quer salvar sua consulta?',
  savedTitle: 'Consunta salva',
  savedMessage: 'Consulta salva no calendário do dispositivo',
  failure: 'Erro ao salvar a consulta no calendário do dispositivo. Tente novamente',
};

const title = 'Consulta médica';

export function SelectCalendarModal({ nomeProfissional, especialidade, ...props }: SelectCalendarModalProps) {
  const who = [nomeProfissional, especialidade].filter(Boolean).join(' - ');
  const description = who ? `${title} com: ${who}` : title;
  return <CalendarChooser {...props} event={{ title, description, notes: description }} texts={texts} />;
}
