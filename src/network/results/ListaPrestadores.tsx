import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DinamicHeader, LoadingOpacity, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { getColors, useStyles } from '../../ui/theme';
import { useConfigRede } from '../config';
import { HeaderList } from './HeaderList';
import { Prestadores } from './Prestadores';
import { filterPrestadores } from './rows';
import { Skeleton } from './Skeleton';
import { useBuscaPrestadores } from './useBuscaPrestadores';

export function ListaPrestadores() {
  const styles = useStyles(getStyles);
  const config = useConfigRede();
  const missingRoute = !config.rotasFuncionalidade?.buscaRede;
  const { resultado, loading, error, filter, retry } = useBuscaPrestadores(config.configurado && !missingRoute);
  const [texto, setTexto] = useState('');
  const prestadores = useMemo(() => filterPrestadores(resultado?.prestadores ?? [], texto), [resultado, texto]);
  const hasResults = Boolean(resultado?.prestadores.length);
  const isLoadingPrestadores = loading && !hasResults;
  const isLoadingFiltro = loading && hasResults;

  const header = (
    <DinamicHeader
      showLine
      idFuncionalidade={EnumFuncionalidade.RedeCredenciada}
      title={resultado ? `Resultados (${prestadores.length})` : 'Resultados'}
      searchValue={texto}
      searchCallback={setTexto}
      filter={filter}
    />
  );
  const request = { data: resultado, loading: isLoadingPrestadores, error, fetchData: retry, missingRoute };
  return (
    <>
      <ScreenFrame header={header} config={config} request={request} skeleton={<Skeleton />}>
        {({ turn, secoes }) => (
          <View style={styles.body}>
            <HeaderList locations={prestadores} />
            {/* Other rows start at their top. */}
            <Prestadores key={`${turn} ${prestadores.length}`} prestadores={prestadores} secoes={secoes} />
          </View>
        )}
      </ScreenFrame>
      <LoadingOpacity carregando={isLoadingFiltro} texto="Carregando..." />
    </>
  );
}

const getStyles = () => StyleSheet.create({ body: { flex: 1, backgroundColor: getColors().cinzaF6 } });
