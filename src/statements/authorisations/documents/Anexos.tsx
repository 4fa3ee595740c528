import { StyleSheet, View } from 'react-native';
import { EmptyList, Frame, Sans } from '../../../components';
import { asList } from '../../../core/helpers/values';
import { useFetchData } from '../../../core/hooks';
import { mensagensPadrao } from '../../../core/messages';
import type { Talvez } from '../../../core/types';
import { BaseShimmer } from '../../../ui/feedback';
import { isEmptySectionList, SectionFooterEmpty } from '../../../ui/lists';
import { useStyles, windowWidth } from '../../../ui/theme';
import type { ListaAnexos } from '../types';
import { useConfigAutorizacao } from '../useConfigAutorizacao';
import { ItemAnexo } from './ItemAnexo';

const formatPayloadEntrada = (lista: Talvez<ListaAnexos>) =>
  asList(lista?.tipoAnexos).map(({ nome, anexos }) => ({ title: nome, data: asList(anexos) }));

/** Plain rows, because the tab stands in the detail's scroll view. */
export function Anexos({ idAutorizacao }: { idAutorizacao?: string | number }) {
  const styles = useStyles(getStyles);
  const config = useConfigAutorizacao();
  const { tituloVazioTabAnexos, textoVazioTabAnexos } = config.textosFuncionalidade ?? {};
  const request = useFetchData({
    ...config.route('listaAnexos'),
    payload: { idAutorizacao },
    subject: idAutorizacao,
    formatPayloadEntrada,
  });

  return (
    <Frame config={config} request={request} skeleton={<Skeleton />}>
      {(sections) =>
        isEmptySectionList(sections) ? (
          <EmptyList titulo={tituloVazioTabAnexos} mensagem={textoVazioTabAnexos} />
        ) : (
          [...sections.entries()].map(([place, section]) => (
            <View key={place}>
              <Sans font="SemiBold" accessibilityRole="header" numberOfLines={1} style={styles.title}>
                {section.title}
              </Sans>
              {[...section.data.entries()].map(([row, anexo]) => (
                <ItemAnexo key={`${anexo.idAnexo}-${row}`} anexo={anexo} />
              ))}
              <SectionFooterEmpty section={section} exibeHistorico={false} message={tituloVazioTabAnexos} />
            </View>
          ))
        )
      }
    </Frame>
  );
}

const Skeleton = () => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={mensagensPadrao.carregando}>
    {['a', 'b', 'c'].map((section) => (
      <View key={section}>
        <BaseShimmer width={160} height={20} marginTop={15} />
        <BaseShimmer width={windowWidth - 30} height={66} borderRadius={6} marginTop={10} />
      </View>
    ))}
  </View>
);

const getStyles = () => StyleSheet.create({ title: { marginVertical: 10, fontSize: 16 } });
