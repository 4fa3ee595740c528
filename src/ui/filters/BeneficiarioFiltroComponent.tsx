import { StyleSheet, View } from 'react-native';
import type { SecaoFamiliar } from '../../core/member';
import { BaseShimmer, mensagensPadrao } from '../feedback';
import { EmptyList, FooterList, SectionFooterEmpty, SectionListBase, SeparatorListItem } from '../lists';
import { isSecao, useGrupoFamiliar } from '../people/useGrupoFamiliar';
import { Sans } from '../text';
import { getColors, useStyles } from '../theme';
import { CardBeneficiarioFiltroComponent } from './CardBeneficiarioFiltroComponent';
import { toggleBeneficiario, toggleContrato } from './family';
import type { EntradaFamiliar, FiltroBeneficiario, FiltroCallback } from './records';
import { SectionHeaderByContratoFiltroComponent } from './SectionHeaderByContratoFiltroComponent';
import { isSelectedBeneficiarioFiltroComponent, isSelectedContratoFiltroComponent } from './selection';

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
  const secoes = beneficiarios.filter(isSecao);

  const hasContrato = (contrato?: string) => isSelectedContratoFiltroComponent(contrato, selecionado);
  const pressContrato = (secao: SecaoFamiliar) => callback(id, toggleContrato(selecionado, secao));

  return (
    <View style={styles.container}>
      {Boolean(titulo) && (
        <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
          {titulo}
        </Sans>
      )}
      {loadingGrupoFamiliar ? (
        <Skeleton />
      ) : (
        <SectionListBase
          sections={secoes}
          stickySectionHeadersEnabled
          showsVerticalScrollIndicator={false}
          keyExtractor={({ chaveUnica }, index) => `${chaveUnica}${index}`}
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
          renderSectionFooter={({ section }) => (
            <SectionFooterEmpty
              section={section}
              exibeHistorico={false}
              message="Não há beneficiários com acesso aos dados"
            />
          )}
          ItemSeparatorComponent={SeparatorListItem}
          ListEmptyComponent={<EmptyList />}
          ListFooterComponent={<FooterList />}
        />
      )}
    </View>
  );
}

const groups = ['a', 'b', 'c'];
const lines = ['1', '2', '3'];

function Skeleton() {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={mensagensPadrao.carregando}>
      {groups.map((group) => (
        <View key={group}>
          <BaseShimmer width="100%" height={30} marginTop={20} />
          {lines.map((line) => (
            <BaseShimmer key={line} width="100%" height={20} marginTop={10} />
          ))}
        </View>
      ))}
    </View>
  );
}

const getStyles = () => {
  const { branco, preto00 } = getColors();
  return StyleSheet.create({
    container: { flexShrink: 1, backgroundColor: branco },
    title: { paddingVertical: 12, fontSize: 16, color: preto00 },
  });
};
