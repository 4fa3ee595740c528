import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Line, type MembroFamiliar } from '../../appointments';
import { Sans } from '../../components';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { SvgIcon } from '../../ui/icons';
import { formatAbreviatura } from '../../ui/text';
import { applyAlpha, type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { useBookingNavigation } from '../routes';

interface ChoiceProps {
  paciente?: MembroFamiliar;
  callback: (pessoa: MembroFamiliar) => void;
}

export function SelecaoResponsavelAtendimento({ isLoading = false, ...choice }: ChoiceProps & { isLoading?: boolean }) {
  return isLoading ? <Skeleton /> : <SelecaoBeneficiario {...choice} />;
}

function SelecaoBeneficiario({ paciente, callback }: ChoiceProps) {
  const styles = useStyles(getStyles);
  const navigation = useBookingNavigation();
  return (
    <View style={styles.row}>
      <Card name={paciente?.nome} onPress={paciente && (() => callback(paciente))}>
        <View aria-hidden style={[styles.avatar, { backgroundColor: paciente?.cor }]}>
          <Sans font="Bold" style={styles.initials}>
            {paciente?.nome && formatAbreviatura(paciente.nome)}
          </Sans>
        </View>
      </Card>
      <Card
        name="Outra pessoa"
        note="Indique um familiar"
        onPress={() => navigation.navigate('SelecaoResponsavelMembroFamiliar')}
      >
        <SvgIcon name="group" width={64} height={64} fill={styles.drawing.color} />
      </Card>
    </View>
  );
}

interface CardProps {
  name?: string;
  note?: string;
  onPress?: () => void;
  children: ReactNode;
}

function Card({ name, note, onPress, children }: CardProps) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity accessibilityRole="button" disabled={!onPress} onPress={onPress} style={styles.card}>
      <View style={styles.tile}>{children}</View>
      <Line strong text={name} style={styles.centred} />
      <Line text={note} style={styles.centred} />
    </TouchableOpacity>
  );
}

function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <SkeletonPage fullWidth>
      <View style={styles.row}>
        {[1, 2].map((column) => (
          <View key={column} style={styles.card}>
            <BaseShimmer width={120} height={120} borderRadius={10} marginBottom={6} />
            <BaseShimmer width={130} height={12} />
            <BaseShimmer width={90} height={12} />
          </View>
        ))}
      </View>
    </SkeletonPage>
  );
}

const getStyles = (state: ColourState) => {
  const color = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: 15 },
    card: { flex: 1, alignItems: 'center', gap: 4 },
    tile: {
      alignSelf: 'stretch',
      height: 120,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: 6,
      borderRadius: 10,
      backgroundColor: applyAlpha(color, 8),
    },
    avatar: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
    initials: { fontSize: 22, color: getColors().branco },
    drawing: { color },
    centred: { textAlign: 'center' },
  });
};
