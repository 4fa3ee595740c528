import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DinamicHeader, FormRenderizador, KeyboardRoom, LoadingOpacity, setErrorComponent } from '../../components';
import { getConfigFormBuilder } from '../../core/config';
import type { Outcome } from '../../core/navigation/outcome';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { type FormBuilderParams, type FormComunicador, useAppDataDriver, useFormulario } from '../../forms';
import { useSending, useSingleRun } from '../../ui/hooks';
import { Screen } from '../../ui/layout';
import { useStyles } from '../../ui/theme';
import { BottomBar } from '../BottomBar';
import { getBeneficiario } from '../slice';
import { formatPayloadFormulario } from './payload';

interface FormScreenProps {
  title: string;
  idForm: Talvez<string>;
  button?: string;
  /** Sends the valid answers. An overlay covers the screen until the promise settles. */
  onSend: (formData: ReturnType<typeof formatPayloadFormulario>) => Promise<Outcome>;
}

/** A form of the operator, filled beforehand with what is known of the chosen person. */
export function FormScreen({ title, idForm, button, onSend }: FormScreenProps) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const { clientKey } = useSelector(getConfigFormBuilder);
  const params = { formCarregado: true, idForm: idForm ?? undefined, clientKey, scrollRef };
  const { comunicador, loading, failed, load } = useFormulario(params);
  const { sending, send } = useSending(onSend);

  const { run: submit } = useSingleRun(async () => {
    const { status, data } = await comunicador.validar();
    if (status) await send(formatPayloadFormulario(data));
  });

  return (
    <Screen>
      <DinamicHeader title={title} />
      {failed && setErrorComponent({ ...failed, callback: load })}
      {!loading && !failed && (
        <KeyboardRoom>
          <PrefilledForm params={params} comunicador={comunicador} />
          <BottomBar decides onPress={() => submit()}>
            {button}
          </BottomBar>
        </KeyboardRoom>
      )}
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}

function PrefilledForm({ params, comunicador }: { params: FormBuilderParams; comunicador: FormComunicador }) {
  const styles = useStyles(getStyles);
  const { formatJSON } = useAppDataDriver();
  const beneficiarioSelecionado = useSelector(getBeneficiario) ?? undefined;
  const [json] = useState(() =>
    formatJSON({ camposFormbuiler: comunicador.getKeyCustomFields(), beneficiarioSelecionado }),
  );
  return (
    <ScrollView ref={params.scrollRef} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <FormRenderizador params={{ ...params, json }} />
    </ScrollView>
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingBottom: 20 } });
