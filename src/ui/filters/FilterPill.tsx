import { useSelector } from '../../core/store';
import { getCorPrimariaAplicacao } from '../theme';
import { Pill } from './Pill';

interface FilterPillProps {
  title: string;
  active?: boolean;
  onPress: () => void;
}

/** A pill that is chosen by a press. */
export function FilterPill({ title, active = false, onPress }: FilterPillProps) {
  const borderColor = useSelector(getCorPrimariaAplicacao);
  return <Pill title={title} active={active} onPress={onPress} style={{ borderColor }} />;
}
