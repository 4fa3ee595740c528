import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import type { ButtonVariant } from '../../core/alert/slice';
import { Sans } from '../text';
import { useStyles } from '../theme';
import { getStyles, hitSlops } from './styles';

type ButtonSize = 'grande' | 'medio' | 'pequeno';

interface ButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  /** The label. */
  children?: ReactNode;
  Icon?: ComponentType;
  labelStyle?: StyleProp<TextStyle>;
  variant?: ButtonVariant;
  size?: ButtonSize;
  iconPosition?: 'left' | 'right';
}

export function Button({
  children,
  Icon,
  style,
  labelStyle,
  variant = 'principal',
  size = 'medio',
  iconPosition = 'left',
  disabled,
  ...props
}: ButtonProps) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={hitSlops[size]}
      {...props}
      disabled={disabled}
      style={[styles.container, styles[variant], styles[size], disabled && styles.disabled, style]}
    >
      {Icon && iconPosition === 'left' && (
        <View style={styles.icon}>
          <Icon />
        </View>
      )}
      <Sans font="SemiBold" style={[styles.label, styles[`${variant}Label`], styles[`${size}Label`], labelStyle]}>
        {children}
      </Sans>
      {Icon && iconPosition === 'right' && (
        <View style={styles.rightIcon}>
          <Icon />
        </View>
      )}
    </TouchableOpacity>
  );
}
