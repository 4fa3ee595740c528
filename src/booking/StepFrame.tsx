import { Breadcrumbs } from '../appointments';
import { DinamicHeader, ScreenFrame } from '../components';
import type { FrameProps } from '../ui/frame/Frame';

interface StepFrameProps<Data> extends FrameProps<Data> {
  title?: string;
  /** The position in the trail. */
  step: number;
}

/** A step whose header and trail stay while its content loads or fails. */
export function StepFrame<Data>({ title, step, ...frame }: StepFrameProps<Data>) {
  const header = (
    <>
      <DinamicHeader title={title} />
      <Breadcrumbs activeStep={{ step }} />
    </>
  );
  return <ScreenFrame {...frame} header={header} />;
}
