import { StyleSheet, View } from 'react-native';
import { CardConsulta } from '../../../appointments/card/CardConsulta';
import { toCardProps } from '../../../appointments/card/props';
import { usePermissaoAgendamento } from '../../../appointments/choice/usePermissaoAgendamento';
import { getParametros } from '../../../appointments/config';
import { ordenaConsultasRiruViv, sortByNeed } from '../../../appointments/sections';
import { Agendamento } from '../../../appointments/shortcuts/Agendamento';
import { MinhasConsultasVazioComponent } from '../../../appointments/shortcuts/MinhasConsultasVazioComponent';
import type { Agenda, ConfiguracoesAgenda, ParametrosConsultas } from '../../../appointments/types';
import { openStack } from '../../../core/functionalities/openStack';
import { toNumber } from '../../../core/helpers/values';
import { useRedrawOnReturn } from '../../../core/hooks/returns';
import { useSelector } from '../../../core/store';
import type { Talvez } from '../../../core/types';
import { Movable } from '../../../platform/touch/settled';
import { useStyles } from '../../../ui/theme';
import type { SlotProps } from '../../types';

const DEFAULT_COUNT = 2;

interface NextAppointmentsProps extends SlotProps {
  agendas: Agenda[];
  configuracoesAgenda: Talvez<ConfiguracoesAgenda>;
  onConfirm: (agenda: Agenda) => void;
  onCancel: (agenda: Agenda) => void;
}

/** If the slot's settings name no kind of booking, only the member's permissions decide about the button of the empty box. */
const everyKind = {
  ativaAgendamentoConsultaPresencial: true,
  ativaAgendamentoTeleconsulta: true,
  ativaFaleComMedico: true,
};

export function NextAppointments({ config, agendas, configuracoesAgenda, onConfirm, onCancel }: NextAppointmentsProps) {
  const styles = useStyles(getStyles);
  const { quantidadeItensLista, exibeOpcoesAgendamento, textos } = config.parametros ?? {};
  const linked: Talvez<ParametrosConsultas> = config.funcionalidadeVinculadaConfig?.parametros;
  const rules = linked ?? {};
  const namesKinds = Object.keys(everyKind).some((name) => name in rules);
  const { permiteAlgum } = usePermissaoAgendamento({
    configFuncionalidade: { parametros: namesKinds ? rules : everyKind },
    configAgenda: configuracoesAgenda,
  });
  const parametros = useSelector(getParametros);
  const lengthOfCall = rules.tempoExibicaoEntrarTeleconsulta || parametros?.tempoExibicaoEntrarTeleconsulta;
  // Which ones are next depends on the hour.
  useRedrawOnReturn();
  const upcoming = ordenaConsultasRiruViv(agendas);
  const shown = sortByNeed(upcoming, lengthOfCall).slice(0, toNumber(quantidadeItensLista, DEFAULT_COUNT));
  const isEmpty = shown.length === 0;

  if (isEmpty && !exibeOpcoesAgendamento) {
    return (
      <MinhasConsultasVazioComponent
        showBotaoAgendar={permiteAlgum}
        textoVazioAgendamento={textos?.textoVazioAgendamento}
        textoBotaoAgendar={textos?.textoBotaoAgendar}
      />
    );
  }
  return (
    <>
      {exibeOpcoesAgendamento && (
        <View style={styles.options}>
          <Agendamento configFuncionalidade={config} configuracoesAgenda={configuracoesAgenda} showVazio={isEmpty} />
        </View>
      )}
      {shown.map((agenda, index) => (
        <Movable key={agenda.idAgenda} place={index}>
          <CardConsulta
            {...toCardProps(agenda)}
            tipoServico={undefined}
            tempoExibicaoBotaoTeleconsulta={rules.tempoExibicaoEntrarTeleconsulta}
            tempoToleranciaConfirmarPresencaMinutos={rules.tempoToleranciaConfirmarPresencaMinutos}
            tempoPermitirConfirmarPresencaMinutos={rules.tempoPermitirConfirmarPresencaMinutos}
            tempoPermitirExibicaoBotaoTeleconsulta={rules.tempoPermitirExibicaoBotaoTeleconsulta}
            exibeSalaEsperaApenasResponsavel={rules.exibeSalaEsperaApenasResponsavel}
            callback={() =>
              openStack('MinhasConsultas', { screen: 'Detalhe_53', params: { idAgenda: agenda.idAgenda } })
            }
            onPressConfirmarConsulta={() => onConfirm(agenda)}
            onPressCancelarConsulta={() => onCancel(agenda)}
          />
        </Movable>
      ))}
    </>
  );
}

const getStyles = () => StyleSheet.create({ options: { marginBottom: 10 } });
