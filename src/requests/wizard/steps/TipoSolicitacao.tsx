import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadingScreen, RadioButton } from '../../../components';
import { useStyles } from '../../../ui/theme';
import { findFormData } from '../accessors';
import { ButtonSolicitacao } from '../ButtonSolicitacao';
import type { StepRecord, TipoSolicitacaoTemplate } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';
import { Descricao } from './Descricao';

const SINGLE = 'single';

const mapValues = (kinds?: TipoSolicitacaoTemplate[]) =>
  kinds?.map(({ idSolicitacaoTemplateTipo, assunto }) => ({ id: idSolicitacaoTemplateTipo, descricao: assunto }));

const findSelected = (id: TipoSolicitacaoTemplate['idSolicitacaoTemplateTipo'], kinds?: TipoSolicitacaoTemplate[]) =>
  kinds?.find((kind) => kind.idSolicitacaoTemplateTipo === id);

/**
 * A step without kinds of request opens the next step by itself. After going back, or where that would send the request
 * without a tap, it shows itself as the only choice.
 */
export function ComponentTipoSolicitacao({ record }: { record: StepRecord }) {
  const styles = useStyles(getStyles);
  const { getConfig, isBeforeClosing, setStepValue, goToIntrucoes, goToForm, goToNextStep } = useTemplateSolicitacao(
    record.step,
  );
  const isFocused = useIsFocused();
  const [id, setId] = useState(record.data?.idSolicitacaoTemplateTipo);
  const [deciding, setDeciding] = useState(true);
  const kinds = record.solicitacaoTemplateTipo;
  const isAutomatic = kinds?.length === 0;
  const selected = isAutomatic ? record : findSelected(id, kinds);
  const wouldSend = isBeforeClosing && selected && !selected.instrucoes && !selected.formulario?.idForm;
  const label = wouldSend ? 'ENVIAR' : 'PRÓXIMO';

  function choose(kind: TipoSolicitacaoTemplate) {
    const isSame = kind.idSolicitacaoTemplateTipo === record.data?.idSolicitacaoTemplateTipo;
    const formData = (isSame && findFormData(record)) || [];
    const data = {
      ...kind,
      idConfigClienteAssunto: kind.idConfigClienteAssunto ?? getConfig.idConfigClienteAssunto,
      formulario: kind.formulario ? { ...kind.formulario, formData } : undefined,
    };
    setStepValue(data);
    if (kind.instrucoes) goToIntrucoes();
    else if (kind.formulario?.idForm) goToForm({ ...record, data }, isAutomatic);
    else goToNextStep();
  }

  const chooseItself = useEffectEvent(() => wouldSend || choose(record));
  useEffect(() => {
    if (isAutomatic) chooseItself();
    setDeciding(false);
  }, [isAutomatic]);

  if (isAutomatic && (deciding || !isFocused)) return <LoadingScreen />;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <RadioButton
          title="Selecionar o tipo"
          options={isAutomatic ? [{ id: SINGLE, descricao: record.assunto ?? record.titulo }] : mapValues(kinds)}
          selected={selected && { id: isAutomatic ? SINGLE : id }}
          callback={(option) => setId(option.id)}
        />
        <Descricao text={record.descricao} />
      </ScrollView>
      <ButtonSolicitacao
        // Another button, so that a tap which was aimed at "PRÓXIMO" doesn't send the request.
        key={label}
        step={record.step}
        label={label}
        disabled={!selected}
        callback={() => selected && choose(selected)}
      />
    </>
  );
}

const getStyles = () => StyleSheet.create({ content: { padding: 15 } });
