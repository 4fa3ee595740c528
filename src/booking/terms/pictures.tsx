import { Illustration } from '../../ui/feedback/illustrations';
import type { DrawingProps } from '../../ui/icons/SvgIcon';

export const introPictures = {
  img_helper_teleconsulta1: (props: DrawingProps) => <Illustration symbol="videocam" badge="stethoscope" {...props} />,
  img_helper_teleconsulta2: (props: DrawingProps) => (
    <Illustration symbol="notifications_active" badge="call" {...props} />
  ),
  img_helper_teleconsulta3: (props: DrawingProps) => (
    <Illustration symbol="prescriptions" badge="check_circle" {...props} />
  ),
};
