import { StyleSheet, View } from 'react-native';
import type { SecaoFamiliar } from '../../core/member';
import { SectionsSkeleton } from '../feedback/SectionsSkeleton';
import { ListaFamiliar } from '../people/ListaFamiliar';
import { isSecao, useGrupoFamiliar } from '../people/useGrupoFamiliar';
import { getColors, useStyles } from '../theme';
import { CardBeneficiarioFiltroComponent } from './CardBeneficiarioFiltroComponent';
import { FilterTitle } from './FilterTitle';
import type { EntradaFamiliar, FiltroBeneficiario, FiltroCallback } from './records';
import { SectionHeaderByContratoFiltroComponent } from './SectionHeaderByContratoFiltroComponent';
import {
  isSelectedBeneficiarioFiltroComponent,
  isSelectedContratoFiltroComponent,
  toggleBeneficiario,
  toggleContrato,
} from './selection';

interface BeneficiarioFiltroProps extends FiltroBeneficiario {
  idFuncionalidade?: string | null;
  callback: FiltroCallback<EntradaFamiliar[]>;
}

/** Chooses people of the family group, one by one or by contract. */
export function BeneficiarioFiltroComponent({
  id,
  titulo,
  selecionado,
  idFuncionalidade,
  callback,
}: BeneficiarioFiltroProps) {
  const styles = useStyles(getStyles);
  const { beneficiarios, loadingGrupoFamiliar } = useGrupoFamiliar({ idFuncionalidade });

  const hasContrato = (contrato?: string) => isSelectedContratoFiltroComponent(contrato, selecionado);
  const pressContrato = (secao: SecaoFamiliar) => callback(id, toggleContrato(selecionado, secao));

  return (
    <View style={styles.container}>
      <FilterTitle title={titulo} />
      {loadingGrupoFamiliar ? (
        <SectionsSkeleton header={{ width: '100%', height: 30 }} row={{ width: '100%', height: 20 }} />
      ) : (
        <ListaFamiliar
          sections={beneficiarios.filter(isSecao)}
          renderSectionHeader={({ section }) => (
            <SectionHeaderByContratoFiltroComponent
              section={section}
              selecionado={hasContrato(section.contrato)}
              callback={() => pressContrato(section)}
            />
          )}
          renderItem={({ item }) => (
            <CardBeneficiarioFiltroComponent
              beneficiario={item}
              selecionado={
                isSelectedBeneficiarioFiltroComponent(item.id, selecionado) || hasContrato(item.numeroContrato)
              }
              callback={(pessoa) => callback(id, toggleBeneficiario(selecionado, pessoa))}
            />
          )}
        />
      )}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ container: { flexShrink: 1, backgroundColor: getColors().branco } });
