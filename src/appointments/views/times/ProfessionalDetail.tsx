import type { ReactNode } from 'react';
import { DinamicHeader, Frame, ScreenFrame } from '../../../components';
import type { Talvez } from '../../../core/types';
import type { FrameProps } from '../../../ui/frame/Frame';
import { BlocksSkeleton } from '../BlocksSkeleton';
import { Periods } from './Periods';
import { type Professional, ProfessionalBlock } from './ProfessionalBlock';
import type { FreeTime, TimesProps } from './TimePills';

interface ProfessionalDetailProps<Person, Time>
  extends Pick<FrameProps<unknown>, 'config' | 'request'>,
    Omit<TimesProps<Time>, 'onPressPill'> {
  title?: Talvez<string>;
  profissional?: Person;
  /** The day strip. */
  children: ReactNode;
  /** Loads the times of the chosen day; the professional and the strip stay meanwhile. */
  dayRequest: FrameProps<unknown>['request'];
  empty: ReactNode;
  onPressPill: (profissional: Person, time: Time) => void;
}

/** A professional's page, with the free times of one day. */
export function ProfessionalDetail<Person extends Professional, Time extends FreeTime>(
  props: ProfessionalDetailProps<Person, Time>,
) {
  const { title, config, request, profissional, children, dayRequest, onPressPill, ...times } = props;
  return (
    <ScreenFrame
      config={config}
      request={request}
      header={<DinamicHeader title={title ?? 'Detalhes do médico'} showLine />}
      skeleton={<BlocksSkeleton bar={250} count={2} height={90} />}
    >
      {profissional ? (
        <>
          <ProfessionalBlock profissional={profissional} />
          {children}
          <Frame request={dayRequest} skeleton={<BlocksSkeleton count={2} height={90} />}>
            <Periods {...times} onPressPill={(time) => onPressPill(profissional, time)} />
          </Frame>
        </>
      ) : (
        times.empty
      )}
    </ScreenFrame>
  );
}
