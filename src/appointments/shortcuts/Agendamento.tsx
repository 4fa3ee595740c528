import { StyleSheet, View } from 'react-native';
import { getPositionPA } from '../../calls/slice';
import { openStack } from '../../core/functionalities/openStack';
import { useSelector } from '../../core/store';
import type { Talvez, Textos } from '../../core/types';
import { useStyles } from '../../ui/theme';
import { usePermissaoAgendamento } from '../choice/usePermissaoAgendamento';
import type { NovaConsultaParams } from '../routes';
import type { ConfiguracoesAgenda, ParametrosConsultas } from '../types';
import { CardAgendamento } from './CardAgendamento';
import { MinhasConsultasVazioComponent } from './MinhasConsultasVazioComponent';

interface AgendamentoProps {
  /** The configuration of the home slot that shows the shortcuts. */
  configFuncionalidade?: {
    parametros?: { iconeProntoAtendimento?: string; iconeAgendarConsulta?: string; textos?: Textos };
    funcionalidadeVinculadaConfig?: { parametros?: ParametrosConsultas };
  };
  configuracoesAgenda?: Talvez<ConfiguracoesAgenda>;
  /** True if there is no appointment to show beside the shortcuts. */
  showVazio?: boolean;
}

const iconSize = { width: 32, height: 32 };

const open = (params: NovaConsultaParams) => openStack('MinhasConsultas', { screen: 'SelecaoTipoConsulta', params });

/** The shortcuts to urgent care and to a new appointment. */
export function Agendamento({ configFuncionalidade, configuracoesAgenda, showVazio }: AgendamentoProps) {
  const styles = useStyles(getStyles);
  const isQueueing = Boolean(useSelector(getPositionPA));
  const { textos, iconeProntoAtendimento, iconeAgendarConsulta } = configFuncionalidade?.parametros ?? {};
  const { permiteAgendarTeleconsulta: video, permiteAgendarPresencial: presencial } = configuracoesAgenda ?? {};
  const allowed = usePermissaoAgendamento({
    configFuncionalidade: configFuncionalidade?.funcionalidadeVinculadaConfig,
    configAgenda: configuracoesAgenda,
  });

  if (showVazio && !allowed.permiteAlgum) {
    return (
      <MinhasConsultasVazioComponent showBotaoAgendar={false} textoVazioAgendamento={textos?.textoVazioAgendamento} />
    );
  }
  const book = () =>
    open({
      exibeSomenteAgendamento: true,
      iniciaAgendamentoTeleconsulta: video === true && presencial === false,
      iniciaAgendamentoPresencial: presencial === true && video === false,
      configuracoesAgenda,
    });
  return (
    <View style={styles.row}>
      {allowed.permiteProntoAtendimento && (
        <CardAgendamento
          iconName={iconeProntoAtendimento}
          iconSize={iconSize}
          title={textos?.tituloItemProntoAtendimento ?? 'Pronto atendimento'}
          subtitle={textos?.subtituloItemProntoAtendimento}
          disabled={isQueueing}
          onPress={() => open({ iniciaProntoAtendimento: true, configuracoesAgenda })}
        />
      )}
      {(allowed.permiteAgendamentoPresencial || allowed.permiteAgendamentoTeleconsulta) && (
        <CardAgendamento
          iconName={iconeAgendarConsulta}
          iconSize={iconSize}
          title={textos?.tituloItemAgendamento ?? 'Agendar consulta'}
          subtitle={textos?.subtituloItemAgendamento}
          onPress={book}
        />
      )}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
