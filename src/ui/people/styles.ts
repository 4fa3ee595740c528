import { StyleSheet } from 'react-native';
import { getColors } from '../theme';

export const getListStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: getColors().branco },
    content: { paddingHorizontal: 15 },
    top: { paddingTop: 15 },
  });
