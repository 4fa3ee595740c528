import { calls } from '../../helpers/calls.ts';
import type { Configuration } from '../../server/configuration.ts';

export const configuration: Configuration = {
  zelumar: {
    funcionalidades: {
      // Cuidado contínuo
      '61': {
        rotas: calls('kxHub', {
          programasInscrito: '/programas/inscrito',
          inscricao: '/programas/inscricao',
          listaAtividades: '/programas/atividades',
          detalheAtividade: '/programas/atividade',
          realizarAtividade: '/programas/atividade/realizar',
          profissionaisResponsaveis: '/programas/equipe',
          listaCursos: '/programas/cursos',
          listaAnexos: '/programas/anexos',
        }),
        parametros: {
          exibeSelecaoBeneficiario: true,
          idTermoUsoAdesao: '1202',
          periodoEmDiasBuscaPassado: 90,
          periodoEmDiasBuscaFuturo: 180,
          quantidadeRespostasEvolucao: 10,
          textos: {
            tituloSelecaoBeneficiario: 'Para quem é o cuidado?',
            labelBotaoRegistrarDados: 'Registrar medida',
            labelBotaoEquipeSaude: 'Minha equipe',
            tituloTabAtividades: 'Atividades',
            tituloTabEvolucao: 'Evolução',
            tituloTabCursos: 'Cursos',
            tituloTabLinhaCuidado: 'Linhas de cuidado',
            tituloTabAnexos: 'Anexos',
          },
        },
      },
    },
  },
};
