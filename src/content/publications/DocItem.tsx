import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import type { Talvez } from '../../core/types';
import { Sans } from '../../ui/text';
import { useStyles } from '../../ui/theme';
import { coverSize, ImageWithGradient } from './ImageWithGradient';

interface DocItemProps {
  title: Talvez<string>;
  imgSrc: Talvez<string>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function DocItem({ title, imgSrc, onPress, style }: DocItemProps) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title || 'Publicação'}
      onPress={() => onPress()}
      style={style}
    >
      <ImageWithGradient source={{ uri: imgSrc }} />
      <Sans numberOfLines={2} style={styles.title}>
        {title}
      </Sans>
    </TouchableOpacity>
  );
}

const getStyles = () =>
  StyleSheet.create({ title: { width: coverSize.width, marginTop: 10, fontSize: 12, lineHeight: 17 } });
