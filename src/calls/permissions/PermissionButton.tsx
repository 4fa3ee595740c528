import { StyleSheet } from 'react-native';
import { Button } from '../../ui/button';
import { BuiltInIcon } from '../../ui/icons/BuiltInIcon';
import { getColors, useStyles } from '../../ui/theme';

interface PermissionButtonProps {
  label?: string;
  held: boolean;
  onPress: () => void;
}

const Tick = () => <BuiltInIcon name="Dash_checked" width={22} height={22} fill={getColors().verde09} />;

/** Turns green once its permission is held, and stays pressable. */
export function PermissionButton({ label, held, onPress }: PermissionButtonProps) {
  const styles = useStyles(getStyles);
  return (
    <Button
      size="grande"
      variant={held ? 'secundarioBorda' : 'principal'}
      accessibilityHint={held ? 'Permissão concedida' : undefined}
      Icon={held ? Tick : undefined}
      iconPosition="right"
      style={held && styles.held}
      labelStyle={held && styles.heldLabel}
      onPress={() => onPress()}
    >
      {label}
    </Button>
  );
}

const getStyles = () =>
  StyleSheet.create({ held: { borderColor: getColors().verde09 }, heldLabel: { color: getColors().verde09 } });
