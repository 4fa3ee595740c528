import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenFrame, Tab } from '../../../components';
import { getCorAleatoria } from '../../../core/helpers/values';
import { useFetchData } from '../../../core/hooks';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { useScrolledHeader } from '../../../ui/header';
import { HeaderFuncionalidade } from '../../../ui/header/HeaderFuncionalidade';
import { getColors, useStyles } from '../../../ui/theme';
import { DetailSkeleton } from '../../detail/parts';
import { CardAutorizacao } from '../CardAutorizacao';
import type { AutorizacaoRoutes } from '../routes';
import type { DetalheAutorizacao } from '../types';
import { useConfigAutorizacao } from '../useConfigAutorizacao';
import { Anexos } from './Anexos';
import { DadosPedido } from './DadosPedido';
import { toPessoas } from './Participantes';

export function DetalheExtratoAutorizacao({ route: { params } }: StackScreenProps<AutorizacaoRoutes, 'Detalhe_31'>) {
  const config = useConfigAutorizacao();
  const idAutorizacao = params.idAutorizacao ?? params.idRegistro;
  const request = useFetchData<DetalheAutorizacao>({
    ...config.route('detalheExtrato'),
    payload: { idAutorizacao },
    subject: idAutorizacao,
  });
  const scrolled = useScrolledHeader(config.textosFuncionalidade?.tituloTelaDetalhe);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<DetailSkeleton />}>
      {(detalhe) => (
        <ScrollView {...scrolled.scrolling}>
          <Content detalhe={detalhe} idAutorizacao={idAutorizacao} />
        </ScrollView>
      )}
    </ScreenFrame>
  );
}

function Content({ detalhe, idAutorizacao }: { detalhe: DetalheAutorizacao; idAutorizacao?: string | number }) {
  const styles = useStyles(getStyles);
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = useConfigAutorizacao();
  // Drawn by lot once, so that the people keep their colours when the record is loaded again.
  const [cores] = useState(() => [getCorAleatoria(), getCorAleatoria()]);
  const { guia, situacao } = detalhe;
  const tabs = [
    { id: 1, name: textos?.tituloTabDadosPedido ?? 'Dados do pedido' },
    ...(parametros?.ativaTabAnexos ? [{ id: 2, name: textos?.tituloTabAnexos ?? 'Anexos' }] : []),
  ];

  return (
    <>
      <View style={styles.summary}>
        {Boolean(textos?.tituloTelaDetalhe) && <HeaderFuncionalidade title={textos?.tituloTelaDetalhe} />}
        <CardAutorizacao
          title={guia?.descricaoTipoServico}
          tipoTratamento={guia?.tipoTratamento}
          backgroundColor={getColors().cinzaF6}
          situacao={situacao?.descricao}
          statusColor={situacao?.cor}
          dataSolicitacao={guia?.dataSolicitacao}
          dataAutorizacao={guia?.dataAutorizacao}
          dataValidade={guia?.dataValidade}
        />
      </View>
      <Tab tabs={tabs}>
        <View style={styles.panel}>
          <Tab.Panel id={1}>
            <DadosPedido detalheAutorizacao={detalhe} {...toPessoas(detalhe, cores)} />
          </Tab.Panel>
          <Tab.Panel id={2}>
            <Anexos idAutorizacao={idAutorizacao} />
          </Tab.Panel>
        </View>
      </Tab>
    </>
  );
}

const getStyles = () =>
  StyleSheet.create({ summary: { gap: 15, paddingHorizontal: 15 }, panel: { padding: 15, paddingBottom: 20 } });
