import type { FamiliarLinha, SecaoFamiliar } from '../../core/member';
import { SectionHeaderByContrato, TouchableListItem } from '../lists';
import { CardBeneficiario } from '../lists/CardBeneficiario';
import { useStyles } from '../theme';
import { ListaFamiliar } from './ListaFamiliar';
import { getListStyles } from './styles';

interface SelecaoBeneficiarioProps {
  beneficiarios: readonly SecaoFamiliar[];
  callback: (beneficiario: FamiliarLinha) => void;
}

/** The people of the family group by contract, to choose one. */
export function SelecaoBeneficiario({ beneficiarios, callback }: SelecaoBeneficiarioProps) {
  const styles = useStyles(getListStyles);
  return (
    <ListaFamiliar
      sections={beneficiarios}
      renderSectionHeader={({ section }) => <SectionHeaderByContrato section={section} />}
      renderItem={({ item }) => (
        <TouchableListItem action={() => callback(item)}>
          <CardBeneficiario beneficiario={item} />
        </TouchableListItem>
      )}
      contentContainerStyle={styles.content}
    />
  );
}
