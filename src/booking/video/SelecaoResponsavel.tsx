import { ScrollView, StyleSheet } from 'react-native';
import {
  Breadcrumbs,
  type ContratoPermissoes,
  Line,
  type MembroFamiliar,
  setResponsavelAtendimento,
  useConfigConsultas,
} from '../../appointments';
import { Title } from '../../appointments/views/steps';
import { DinamicHeader, Frame, ScreenFrame } from '../../components';
import { useDispatch, useSelector } from '../../core/store';
import { useStyles } from '../../ui/theme';
import { findContrato } from '../responsible/family';
import { useBeneficiariosPermissions } from '../responsible/useBeneficiariosPermissions';
import { useBookingNavigation } from '../routes';
import { SelecaoResponsavelAtendimento } from './SelecaoResponsavelAtendimento';

/** The patient as their contract lists them; as the booking holds them when that contract is unknown. */
function findPaciente(contratos: ContratoPermissoes[], paciente: MembroFamiliar) {
  const contrato = findContrato(contratos, paciente);
  return contrato ? contrato.beneficiarios?.find(({ chaveUnica }) => chaveUnica === paciente.chaveUnica) : paciente;
}

export function SelecaoResponsavel() {
  const styles = useStyles(getStyles);
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  const config = useConfigConsultas();
  const family = useBeneficiariosPermissions();
  const paciente = useSelector((state) => state.minhasConsultas.novaConsulta.paciente);

  const choose = (beneficiario: MembroFamiliar) => {
    dispatch(setResponsavelAtendimento(beneficiario));
    navigation.navigate('ValidarDados', { beneficiario });
  };

  return (
    <ScreenFrame header={<DinamicHeader title="Selecione o responsável" />}>
      <Breadcrumbs activeStep={{ step: 2 }} />
      <ScrollView contentContainerStyle={styles.page}>
        <Title text={config.textosFuncionalidade?.tituloTelaSelecaoContato} />
        <Line text={config.textosFuncionalidade?.subtituloTelaSelecaoContato} style={styles.text} />
        <Frame config={config} request={{ ...family, loading: false, fetchData: family.fetchBeneficiarios }}>
          <SelecaoResponsavelAtendimento
            paciente={findPaciente(family.data, paciente)}
            isLoading={family.loading}
            callback={choose}
          />
        </Frame>
      </ScrollView>
    </ScreenFrame>
  );
}

const getStyles = () =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: 10, paddingHorizontal: 15, paddingVertical: 20 },
    text: { marginBottom: 10, fontSize: 14, lineHeight: 21 },
  });
