import type { ComponentProps } from 'react';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { ChatZorna } from '../../profile/chat/ChatZorna';
import { RenderizadorFuncionalidadeEspecifica } from '../../requests';

/** The team's chat: the platform's own, or a functionality that the operator has added. */
export function ChatEquipeSaude(props: ComponentProps<typeof RenderizadorFuncionalidadeEspecifica>) {
  const isOwn = String(props.route?.params?.idFuncionalidade) === EnumFuncionalidade.ChatZorna;
  return isOwn ? <ChatZorna /> : <RenderizadorFuncionalidadeEspecifica {...props} />;
}
