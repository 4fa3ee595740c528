import type { PacienteAgenda, Pendencia } from '../../appointments';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez } from '../../core/types';
import { findEntry } from '../responsible/family';

export type TipoPendencia = NonNullable<Pendencia['tipo']>;

/** Each kind's own title, and the keys of its texts in the configuration. */
export const kinds = {
  appInstalado: {
    titulo: 'Instalar app',
    tituloBox: 'tituloBoxPendenciaInstalarApp',
    textoBox: 'textoBoxPendenciaInstalarApp',
    texto: 'textoInstrucoesPendenciaInstalarApp',
  },
  push: {
    titulo: 'Permitir notificações',
    tituloBox: 'tituloBoxPendenciaAtivarNotificacoes',
    textoBox: 'textoBoxPendenciaAtivarNotificacoes',
    texto: 'textoInstrucoesPendenciaNotificacao',
  },
  audioVideo: {
    titulo: 'Ativar permissões de câmera e microfone',
    tituloBox: 'tituloBoxPendenciaAtivarMicrofoneCamera',
    textoBox: 'textoBoxPendenciaAtivarMicrofoneCamera',
    texto: 'textoInstrucoesPendenciaCameraMicrofone',
  },
} satisfies Record<TipoPendencia, object>;

export const isKnownKind = (tipo: Talvez<string>): tipo is TipoPendencia => Object.hasOwn(kinds, tipo ?? '');

export function formataBeneficiario(beneficiarios: Talvez<Beneficiario[]>, pessoa: Talvez<PacienteAgenda>) {
  const { nome, chaveUnica, numeroContrato } = pessoa ?? {};
  const entry = findEntry(beneficiarios, { chaveUnica, numeroContrato });
  return { nome, chaveUnica, numeroContrato, tipoUsuario: entry?.dadosDoPlano?.tipoUsuario?.descricao ?? null };
}

export type PessoaPendencia = ReturnType<typeof formataBeneficiario>;

interface InstrucoesInputs {
  urlAppStore?: string;
  urlGooglePlay?: string;
  appInfo: { appName: string };
  tipoPendencia: TipoPendencia;
}

const INDENT = '    ';
const indented = (...lines: string[]) => lines.map((line) => INDENT + line);

function linesOf({ urlAppStore, urlGooglePlay, appInfo: { appName }, tipoPendencia }: InstrucoesInputs): string[] {
  const android = [
    '*Instruções Android:*',
    '1. Em seu aparelho, acesse *"Configurações"*',
    `2. Navegue até: *Aplicativos* > *${appName}* > *Permissões*`,
  ];
  switch (tipoPendencia) {
    case 'appInstalado':
      return indented(
        ...(urlGooglePlay ? [`*Download Android:* ${urlGooglePlay}`] : []),
        ...(urlAppStore ? [`*Download iPhone:* ${urlAppStore}`] : []),
      );
    case 'push':
      return [
        ...indented(...android, '3. Nas permissões do App, você deve ativar *"Notificações"*'),
        '   ',
        ...indented(
          '*Instruções iPhone:*',
          '1. Acesse *Ajustes* e em seguida *Notificações*',
          `2. Navegue até *${appName}*`,
          '3. Ative a opção *Permitir Notificações*',
        ),
      ];
    case 'audioVideo':
      return [
        ...indented(...android, '3. Nas permissões do App, você deve ativar *"Camera"* e *"Fotos e Videos"*'),
        '',
        ...indented(
          '*Instruções iPhone:*',
          '1. Acesse *Ajustes*',
          '2. Toque em "Privacidade e Segurança"',
          '3. Toque em "Câmera"',
          `4. Na lista de apps, encontre "${appName}" e ative o interruptor`,
          '5. Volte e repita os passos 3 e 4 para a opção "Microfone"',
        ),
      ];
  }
}

/** The steps on both phones, with the marks for bold that messengers understand. */
export const getInstrucoes = (inputs: InstrucoesInputs) => ['', ...linesOf(inputs), INDENT].join('\n');

interface ShareInputs {
  pendencia: string;
  texto?: string;
  beneficiarioPaciente: PessoaPendencia;
  beneficiarioResponsavel: PessoaPendencia;
  instrucoes: string;
}

const RULE = '---------------';
const present = (...values: Talvez<string>[]) => values.filter(Boolean);

/** What is unknown is left out with its separator. */
export function templateShare({
  pendencia,
  texto,
  beneficiarioPaciente,
  beneficiarioResponsavel,
  instrucoes,
}: ShareInputs) {
  const { nome, numeroContrato, tipoUsuario } = beneficiarioPaciente;
  const paragraphs = [
    `*Pendência: ${pendencia}*`,
    present('*Paciente*:', nome, present(numeroContrato, tipoUsuario).join(' - ')).join('\n'),
    present('*Responsável*:', beneficiarioResponsavel.nome).join('\n'),
    ...(texto ? [RULE, texto] : []),
    RULE,
    instrucoes,
  ];
  return `\n${paragraphs.join('\n\n')}\n`;
}
