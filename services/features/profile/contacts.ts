import { hub } from '../../server/route.ts';

const entry = (tipo: string) => (label: string, value: string) => ({ tipo, label, value });
const [phone, whatsapp, link, email, text] = ['telefone', 'whatsapp', 'link', 'email', 'texto_livre'].map(entry);

const group = (descricao: string, icone: string, itens: object[], more?: object) => ({
  descricao,
  icone,
  imagem: false,
  super_contato: 0,
  itens: itens.map((item, place) => ({ ordem: place + 1, endereco: '', ...item })),
  ...more,
});

const main = { super_contato: 1 };

const central = {
  descricao: 'Todos os dias, 24 horas',
  endereco: 'Avenida das Gaivotas, 1200, Centro, Porto Sereno',
  latitude: '-27.5954',
  longitude: '-48.5480',
  contatos: [
    phone('Capitais', '(48) 3000-4101'),
    phone('Demais cidades', '0800 000 4102'),
    whatsapp('WhatsApp', '(048) 90000-4101'),
    text('Dica', 'Tenha a carteirinha à mão.'),
  ],
};

const units = [
  {
    descricao: 'Unidade Centro',
    endereco: 'Rua dos Pescadores, 85, Centro, Porto Sereno',
    latitude: -27.5969,
    longitude: -48.5495,
    contatos: [phone('Recepção', '(48) 3000-4110'), text('Horário', 'De segunda a sexta, das 8h às 18h.')],
  },
  {
    descricao: 'Unidade Vila das Conchas, junto ao terminal das barcas',
    endereco: 'Travessa do Cais, 12, Vila das Conchas',
    latitude: -27.61,
    contatos: [phone('WhatsApp', '(48) 90000-4111'), email('Agendamentos', 'conchas@zelumar.example')],
  },
  { descricao: 'Posto Ilha do Farol', endereco: 'Praça do Farol, 3', latitude: -27.44, longitude: -48.39 },
];

const zelumar = [
  group('Unidades de atendimento', 'Dash_route', units, { imagem: true, url_imagem: 'files/zelumar/posts/praia.jpg' }),
  group('Central de atendimento', 'Dash_headset', [central], main),
  group(
    'Urgência e remoção',
    'Dash_emergencia',
    [
      {
        descricao: 'Ambulância',
        contatos: [phone('Plantão', '0800 000 4192'), text('Aviso', 'Informe onde você está.')],
      },
    ],
    main,
  ),
  group('Ouvidoria', 'Dash_atendimento', [
    {
      descricao: 'Segunda instância',
      contatos: [
        text('Como funciona', 'Tenha o protocolo do primeiro atendimento. Respondemos em até 7 dias úteis.'),
        link('Formulário', 'HTTPS://zelumar.example/Ouvidoria'),
        email('E-mail', 'ouvidoria@zelumar.example'),
        { tipo: 'fax', label: 'Fax', value: '(48) 3000-4199' },
      ],
    },
  ]),
  group('Boletos e negociação de mensalidades', 'Dash_financeiro', [
    {
      descricao: 'Cobrança',
      contatos: [whatsapp('Negociação', '48 90000-4120'), link('Portal', 'zelumar.example/pagar')],
    },
  ]),
  group('Atendimento em Libras', 'Dash_beneficiario', [
    { descricao: 'Por vídeo', contatos: [link('Chamar intérprete', 'https://zelumar.example/libras')] },
  ]),
];

const brisalva = [
  group(
    'Alô, Brisalva',
    'Dash_headset',
    [{ contatos: [phone('De celular', '(31) 3000-4202'), phone('De telefone fixo', '0800 000 4202')] }],
    main,
  ),
  group('Nossa casa', 'Dash_home', [
    {
      descricao: 'Casa Brisalva',
      endereco: 'Rua dos Ipês, 42',
      latitude: '-19.9227',
      longitude: '-43.9451',
      contatos: [whatsapp('WhatsApp', '(31) 90000-4202'), email('Escreva para nós', 'oi@brisalva.example')],
    },
  ]),
];

/** Visitors get the list too. */
export const contactsRoute = hub({
  urlBase: 'contatos',
  path: '/lista',
  body: {},
  handle: ({ operator }) => ({ data: operator.key === 'zelumar' ? zelumar : brisalva }),
});
