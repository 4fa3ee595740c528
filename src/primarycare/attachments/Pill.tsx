import { View } from 'react-native';
import { useSelector } from '../../core/store';
import { Pill as Chip } from '../../ui/filters/Pill';
import { SvgIcon } from '../../ui/icons';
import { getCorPrimariaAplicacao } from '../../ui/theme';

export function Pill({ titulo, onPress }: { titulo: string; onPress: () => void }) {
  const primary = useSelector(getCorPrimariaAplicacao);
  return (
    <Chip title={titulo} active={false} onPress={onPress} style={{ maxWidth: '100%', borderColor: primary }}>
      <View style={{ transform: [{ rotate: '90deg' }] }}>
        <SvgIcon name="chevron_right" width={12} height={12} fill={primary} />
      </View>
    </Chip>
  );
}
