import { useState } from 'react';
import { show } from '../../../core/alert';
import { Button } from '../../../ui/button';
import { download } from '../../../ui/files';
import { openURL } from '../../../ui/media';
import { copyToClipboard, showToast, useLoadingOpacity, useSimpleListModal } from '../../../ui/overlays';
import { SinglePickerMaterialDialog } from '../../../ui/overlays/SinglePickerMaterialDialog';
import { Examples } from './Example';
import { addressOf, longMessage, longSubject, nothing } from './samples';

const telefones = [
  { descricao: 'Recepção', value: '(48) 3333-0101', action: nothing },
  { descricao: 'Agendamento de exames de imagem e laboratório', value: '(48) 3333-0102', action: nothing },
];
const motivos = ['Mudei de cidade', longSubject, 'Outro motivo'].map((label, value) => ({ value, label }));

export function Overlays() {
  const { showLoading, hideLoading } = useLoadingOpacity();
  const { show: showList } = useSimpleListModal();
  const [choosing, setChoosing] = useState(false);
  const save = (file: string) => download({ url: addressOf(file), fileName: file }, () => true).catch(nothing);

  const actions: Record<string, () => unknown> = {
    Alerta: () => show({ title: 'Atenção', message: longMessage }),
    'Alerta com escolha': () =>
      show({
        title: 'Cancelar a solicitação?',
        message: 'Ela não poderá ser reaberta.',
        buttons: [
          { text: 'Manter', style: 'link' },
          { text: 'Cancelar a solicitação', style: 'negativo' },
        ],
      }),
    'Alerta longo': () => show({ title: longSubject, message: Array(12).fill(longMessage).join('\n\n') }),
    'Lista de escolhas': () => showList({ title: 'Ligar para', list: telefones }),
    'Diálogo de escolha': () => setChoosing(true),
    Aviso: () => showToast('Solicitação enviada'),
    'Copiar o protocolo': () => copyToClipboard('Protocolo', '2026-0410-778812'),
    'Carregando por 2 s': () => {
      showLoading();
      setTimeout(hideLoading, 2000);
    },
    'Baixar um anexo': () => save('manual.pdf'),
    'Baixar um anexo perdido': () => save('perdido.pdf'),
    'Abrir um endereço que nada abre': () => openURL('nenhum://aplicativo'),
  };

  return (
    <Examples>
      {Object.entries(actions).map(([name, act]) => (
        <Button key={name} variant="secundario" onPress={() => void act()}>
          {name}
        </Button>
      ))}
      <SinglePickerMaterialDialog
        title="Motivo do cancelamento"
        visible={choosing}
        items={motivos}
        scrolled
        cancelLabel="CANCELAR"
        onCancel={() => setChoosing(false)}
        onOk={({ selectedItem }) => {
          setChoosing(false);
          showToast(selectedItem.label);
        }}
      />
    </Examples>
  );
}
