import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { hasFilesInPanel } from '../../../../kelvardi';
import { ErrorComponent, FormRenderizador, LoadingScreen, setErrorComponent } from '../../../components';
import { useUnsent } from '../../../core/navigation/unsent';
import { useFormulario } from '../../../forms';
import { useSingleRun } from '../../../ui/hooks';
import { useStyles } from '../../../ui/theme';
import { findConfigFormulario, findFormData, hasEntradasMultiplas, toFormParams } from '../accessors';
import { ButtonSolicitacao } from '../ButtonSolicitacao';
import { EnumTipoStepSolicitacao, type FormularioStepConfig, type StepRecord } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';
import { Descricao } from './Descricao';
import { usePrefill } from './usePrefill';

/** In place of the operator's note, which may say that the form is filled in. */
const WITHOUT_RECORD =
  'Não foi possível trazer os dados do seu cadastro. Preencha os campos, ou volte e abra o formulário de novo.';

export function ComponentFormularioSolicitacao({ record }: { record: StepRecord }) {
  const config = findConfigFormulario(record);
  return config?.idForm ? <Formulario record={record} config={config} /> : <ErrorComponent />;
}

function Formulario({ record, config }: { record: StepRecord; config: FormularioStepConfig }) {
  const styles = useStyles(getStyles);
  const { addFormulario, goToNextStep, voltar } = useTemplateSolicitacao(record.step);
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const params = { ...toFormParams(record), scrollRef };
  const form = useFormulario(params);
  const prefill = usePrefill(record, form);
  // A visitor's identification is a single form, without a list of entries.
  const isEntry = hasEntradasMultiplas(config) && record.tipo !== EnumTipoStepSolicitacao.identificacao;
  const formData = isEntry ? undefined : findFormData(record)?.[0];

  useUnsent('request', () => form.comunicador.isChanged() || hasFilesInPanel());

  const { run: save } = useSingleRun(async () => {
    const { status, data } = await form.comunicador.validar();
    if (!status) return;
    addFormulario(data);
    if (isEntry) voltar();
    else goToNextStep();
  });

  if (form.failed) return setErrorComponent({ ...form.failed, callback: form.load });
  if (!prefill) return <LoadingScreen />;
  return (
    <>
      <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FormRenderizador params={{ ...params, json: prefill.json, formData }} />
        <View style={styles.note}>
          {!isEntry && <Descricao text={prefill.lacksRecord ? WITHOUT_RECORD : config.descricao} />}
        </View>
      </ScrollView>
      <ButtonSolicitacao step={record.step} label={isEntry ? 'SALVAR' : undefined} callback={save} />
    </>
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingBottom: 20 }, note: { paddingHorizontal: 15 } });
