import { memo, useCallback, useMemo, useState } from 'react';
import { DayStrip, MonthChooser, type ScrollCallendarProps, toOfferedDays } from '../../../appointments';
import { Modal } from '../../../platform/modal';
import { Screen } from '../../../ui/layout';

/** The day strip, with the months in a modal behind "Ver mais". */
export const ScrollCallendar = memo(function ScrollCallendar(props: ScrollCallendarProps) {
  const { items = [], onSelected, dayToFocus, ...strip } = props;
  const days = useMemo(() => items.map(({ data }) => data), [items]);
  const offered = useMemo(() => toOfferedDays(days), [days]);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const select = useCallback(
    (day: string) => {
      setOpen(false);
      onSelected(day);
    },
    [onSelected],
  );

  return (
    <>
      <DayStrip {...strip} days={days} selected={dayToFocus} onSelected={select} onMore={() => setOpen(true)} />
      <Modal visible={isOpen} animationType="slide" aria-label="Selecionar data" onRequestClose={close}>
        <Screen>
          <MonthChooser {...offered} onChoose={select} onCancel={close} />
        </Screen>
      </Modal>
    </>
  );
});
