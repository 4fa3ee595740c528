import { forms } from '../../data/formIds.ts';
import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

const rotas = calls('acesso', {
  login: '/login',
  relogin: '/relogin',
  solicitaRelogin: '/solicitaRelogin',
  obtemDadosRelogin: '/dadosRelogin',
  logout: '/logout',
});

/** An endpoint of its own, without a path. */
const relogin = { urlBase: 'relogin', path: '', metodo: 'POST' };

export const configuration: Configuration = {
  zelumar: {
    configuracaoAcesso: {
      login: {
        id: '9',
        ativo: true,
        rotas: { ...rotas, relogin },
        parametros: {
          formularios: { formLogin: forms.zelumar.login },
          idTermosUso: '1201',
          utilizaBiometria: true,
          textos: {
            tituloNavegacao: 'Entrar',
            cabecalho: 'Olá! Use o número da sua carteirinha ou o CPF.',
            rodape: 'Ainda não tem senha? Toque em "Primeiro acesso".',
            botaoEnviar: 'Entrar',
            textoTermoConsentimento: 'Declaro que li e aceito os',
            textoBotaoTermoConsentimento: 'Termos de uso',
            tituloAlertaNovoTermosUso: 'Novos termos de uso',
            textoAlertaNovoTermosUso:
              'Atualizamos os termos de uso do aplicativo. Leia a nova versão para continuar usando os serviços da Zelumar.',
            tituloTelaIntroducaoAtivarBiometria: 'Entre mais rápido',
            textoTelaIntroducaoAtivarBiometria:
              'Use sua impressão digital ou seu rosto para abrir o aplicativo sem digitar a senha.',
            textoBotaoAtivarTelaIntroducaoAtivarBiometria: 'Ativar biometria',
            textoBotaoIgonrarTelaIntroducaoAtivarBiometria: 'Agora não',
            textoRodapeConviteBiometria: 'Você pode mudar isso quando quiser em Perfil, Segurança.',
            tituloSucessoAtivarBiometria: 'Tudo pronto!',
            textoSucessoAtivarBiometria: 'Da próxima vez, entre com a biometria deste aparelho.',
            tituloBotaoSucessoAtivarBiometria: 'Continuar',
            textoErroBiometriaRegistroInvalido:
              'A biometria deste aparelho mudou. Entre com sua senha e ative a biometria de novo.',
            textoRodapeAcessarMeusDados: 'Não é você? Toque em "Novo acesso".',
            textoBotaoAcessarDados: 'Acessar meus dados',
            textoBotaoNovoAcesso: 'Novo acesso',
            textoDesativarBiometria: 'Sem a biometria, você vai precisar digitar sua senha para entrar.',
            textoBotaoIgnorarDesativarBiometria: 'Manter ativada',
            textoBotaoDesativarBiometria: 'Desativar',
            textoInfoOpcaoAtivarBiometria: 'Entrar com impressão digital ou rosto',
          },
        },
      },
      primeiroAcesso: {
        id: '134',
        ativo: true,
        rotas: calls('acesso', { primeiroAcesso: '/primeiroAcesso' }),
        parametros: {
          formularios: { formPrimeiroAcesso: forms.zelumar.firstAccess },
          idTermosUso: '1201',
          textos: {
            tituloNavegacao: 'Primeiro acesso',
            cabecalho: 'Confirme seus dados e crie sua senha. Leva menos de dois minutos.',
            rodape: 'Os dados devem ser os mesmos do contrato do plano.',
            botaoEnviar: 'Criar minha senha',
          },
        },
      },
    },
  },
  brisalva: {
    configuracaoAcesso: {
      login: {
        id: '9',
        ativo: true,
        rotas,
        parametros: {
          formularios: { formLogin: forms.brisalva.login },
          idTermosUso: '2301',
          utilizaBiometria: true,
          textos: {
            tituloNavegacao: 'Acesso',
            cabecalho: 'Que bom ver você!',
            botaoEnviar: 'Acessar',
            tituloAlertaNovoTermosUso: 'Mudamos nossas regras',
            textoAlertaNovoTermosUso: 'Dê uma olhada nos novos termos antes de continuar.',
            tituloTelaIntroducaoAtivarBiometria: 'Senha? Só desta vez',
            textoTelaIntroducaoAtivarBiometria: 'Da próxima, entre com o dedo ou com o rosto.',
            textoBotaoAtivarTelaIntroducaoAtivarBiometria: 'Quero',
            textoBotaoIgonrarTelaIntroducaoAtivarBiometria: 'Agora não',
            tituloSucessoAtivarBiometria: 'Feito!',
            textoSucessoAtivarBiometria: 'Este aparelho já conhece você.',
            tituloBotaoSucessoAtivarBiometria: 'Continuar',
            textoErroBiometriaRegistroInvalido: 'Entre com sua senha e ative a biometria de novo.',
          },
        },
      },
      primeiroAcesso: { id: '134', ativo: false },
    },
  },
};
