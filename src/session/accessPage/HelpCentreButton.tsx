import { useNavigation } from '@react-navigation/native';
import { getConfigCentralDeAjuda } from '../../core/config';
import { useSelector } from '../../core/store';
import { Button } from '../../ui/button';

/** Opens the help centre, if the operator has one. */
export function HelpCentreButton({ label = 'Central de ajuda' }: { label?: string }) {
  const { navigate } = useNavigation();
  const isActive = useSelector(getConfigCentralDeAjuda)?.ativo;
  if (!isActive) return null;
  return (
    <Button size="grande" variant="secundario" onPress={() => navigate('CentralDeAjuda')}>
      {label}
    </Button>
  );
}
