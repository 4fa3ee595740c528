import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '../../core/alert';
import { parseDate } from '../../core/helpers/dates';
import { type CalendarEvent, calendars, type DeviceCalendar } from '../../platform/calendars';
import { links } from '../../platform/links';
import { useSingleRun } from '../hooks/useSingleRun';

export interface CalendarChooserProps {
  event: Pick<CalendarEvent, 'title' | 'description' | 'notes'>;
  /** The event's start, which is also its end. */
  data?: Date | number | string | null;
  texts: { question: string; savedTitle: string; savedMessage: string; failure: string };
  /** True asks for permission and opens the chooser. A change to false doesn't close it. */
  visible?: boolean;
  /** Called after a save, a failure or "Fechar". The host must then set `visible` to false. */
  onClose?: () => void;
}

const HOUR_AND_DAY = [60, 1440];

async function listWritable() {
  await calendars.requestAccess();
  return (await calendars.list()).filter(({ allowsModifications }) => allowsModifications);
}

export function useCalendarChooser({ event, data, texts, visible = false, onClose }: CalendarChooserProps) {
  const { show } = useAlert();
  const [open, setOpen] = useState(visible);
  const [writable, setWritable] = useState<DeviceCalendar[]>();

  const close = () => {
    setOpen(false);
    onClose?.();
  };

  const refuse = useEffectEvent(() => {
    show({
      title: 'Atenção',
      message: 'Não foi possível obter acesso ao calendário do  dispositivo. Ative a permissão nas configurações',
      buttons: [{ text: 'configurações', onPress: links.openSettings }, { text: 'OK' }],
    });
    close();
  });

  useEffect(() => {
    if (!visible) return;
    let current = true;
    listWritable().then(
      (found) => {
        if (!current) return;
        setWritable(found);
        setOpen(true);
      },
      () => current && refuse(),
    );
    return () => {
      current = false;
    };
  }, [visible]);

  const { run: save } = useSingleRun(async (calendarId: string) => {
    try {
      const start = parseDate(data).toISOString();
      await calendars.save(calendarId, { ...event, start, end: start, minutesBefore: HOUR_AND_DAY });
    } catch {
      show({ title: 'Atenção', message: texts.failure });
      return onClose?.();
    }
    close();
    show({ title: texts.savedTitle, message: texts.savedMessage });
  });

  return { open, writable, save, close };
}
