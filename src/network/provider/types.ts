import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';

type Texts<Name extends string> = { [Field in Name]?: Talvez<string> };

/** City and state come under either name. */
export type Endereco = Texts<
  'endereco' | 'numero' | 'complemento' | 'bairro' | 'cidade' | 'nome_cidade' | 'estado' | 'uf_estado'
>;

export type Conselho = Texts<'sigla_conselho_regional' | 'numero_conselho_regional' | 'uf_conselho_regional'>;

type Identity = Texts<
  'nome_prestador' | 'razao_social' | 'cpf_cnpj' | 'sequencial_endereco' | 'nome_responsavel_tecnico'
>;
type Kind = Texts<'id_tipo_prestador' | 'tipo_prestador' | 'tipo_estabelecimento' | 'regime_atendimento'>;
type Offer = Texts<'especialidade' | 'subespec' | 'acreditacoes' | 'acessibilidade' | 'atend_24_horas'>;
type Contacts = Texts<'telefone_primario' | 'telefone_secundario' | 'site_url' | 'email' | 'latitude' | 'longitude'>;
type Notes = Texts<'mensagem_alerta' | 'observacoes'>;

/** All that the server knows of one provider. */
export interface PrestadorDetalhe extends Identity, Kind, Offer, Contacts, Notes, Endereco, Conselho {
  id_prestador?: Codigo;
  distancia?: Talvez<number>;
}
