import { StyleSheet } from 'react-native';
import { Sans } from './Sans';

/** In place of a part of a form that this version of the application can't show yet. */
export const NotAvailable = ({ what }: { what: string }) => (
  <Sans style={styles.text}>{`${what} ainda não está disponível nesta versão do aplicativo.`}</Sans>
);

const styles = StyleSheet.create({ text: { margin: 15, fontSize: 14 } });
