/** What the operator sends to somebody outside the application. */
export interface Message {
  via: 'SMS' | 'e-mail';
  para: string;
  texto: string;
  codigo: string;
}
