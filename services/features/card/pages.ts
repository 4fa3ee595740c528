// The operators' own pages for their cards.

const place = (path: string) => `\${${path}}`;

/**
 * Puts a fixed label before a value still to be filled in: field('CPF', 'dadosPessoais.cpf') ends
 * in the literal text ${dadosPessoais.cpf}. The escaped dollar sign in `place` keeps TypeScript
 * from evaluating it.
 */
const field = (label: string, path: string) => `<p><small>${label}</small>${place(path)}</p>`;

/**
 * Shared by the standard and the family pages, so a change here reaches all of them; `ink` colours
 * just the h2 and the card number. The `.period` rules are for rows that the script in
 * `familyBack` creates.
 */
const style = (ink: string) => `<style>
  body { margin: 0; font: 600 14px/1.3 'Open Sans', Roboto, Helvetica, Arial, sans-serif; color: #263238 }
  main { padding: 20px 24px }
  h1, h2, p { margin: 0 }
  h1 { font-size: 20px; overflow-wrap: anywhere }
  h2 { font-size: 17px; color: ${ink} }
  small { display: block; font-size: 10px; font-weight: 400; letter-spacing: .06em; text-transform: uppercase; color: #455A64 }
  .number { margin-top: 4px; font-size: 22px; letter-spacing: .08em; color: ${ink} }
  .fields { display: grid; grid-template-columns: 1fr 1fr; gap: 12px 16px; margin: 16px 0 }
  .top { display: flex; justify-content: space-between; align-items: baseline; margin-bottom: 22px }
  .note { font-size: 12px; font-weight: 400 }
  .period { display: flex; justify-content: space-between; padding: 7px 0; border-top: 1px solid #E3E8EA; font-size: 12px }
  .period span:first-child { font-weight: 400 }
</style>`;

/**
 * A fragment without html or head elements, unlike a family page. Brand and ink are fixed when the
 * model table is built, while the member's values stay placeholders.
 */
export const standardFront = (brand: string, ink: string) => `${style(ink)}<main>
  <div class="top"><h2>${brand}</h2><small>${place('dadosDoPlano.tipoUsuario.descricao')}</small></div>
  <h1>${place('dadosPessoais.nome')}</h1>
  <p class="number">${place('dadosDoPlano.matricula')}</p>
  <div class="fields">${field('Plano', 'dadosDoPlano.descricao')}${field('Validade', 'cartao.validade')}</div>
</main>`;

/**
 * `atendimento` is inserted as markup, so a special character such as an ampersand has to be
 * written as an entity. `clinicaReferencia` is the one placeholder here that the model lists under
 * `custom`.
 */
export const standardBack = (atendimento: string, ink: string) => `${style(ink)}<main>
  <h2>Dados do beneficiário</h2>
  <div class="fields">
    ${field('Nascimento', 'dadosPessoais.dataNascimento')}${field('CPF', 'dadosPessoais.cpf')}
    ${field('Cartão nacional de saúde', 'cartao.numeroCns')}${field('Clínica de referência', 'clinicaReferencia')}
  </div>
  <p class="note">${atendimento}</p>
</main>`;

/** A family's page tells its height when the application asks for it. */
const familyPage = (orientacao: string, content: string) => `<!DOCTYPE html><html lang="pt-BR"><head>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>Cartão</title>
${style('#0B7A75')}</head><body style="background: #FFF"><main>${content}</main><script>
  function sendHeight() {
    var tamanho = document.querySelector('main').offsetHeight;
    cartaoRavinelSDK.postMessage(JSON.stringify({ orientacao: '${orientacao}', tamanho: tamanho }));
  }
</script></body></html>`;

/**
 * The word 'frente' travels with the height that the page posts, so the receiver can tell this
 * side from the back.
 */
export const familyFront = familyPage(
  'frente',
  `<h1>${place('cartao.nomeCartao')}</h1><p class="note">${place('cartao.nomeSocialCartao')}</p>
  <p class="number">${place('dadosDoPlano.matricula')}</p>
  <div class="fields">
    ${field('Tipo', 'dadosDoPlano.tipoUsuario.descricao')}${field('Validade', 'cartao.validade')}
    ${field('Rede', 'dadosDoPlano.redeAtendimento.codigo')}${field('Local de atendimento', 'contrato.codigoLocalAtendimento')}
    ${field('Registro do plano', 'dadosDoPlano.registroAns')}${field('CNS', 'cartao.numeroCns')}
  </div>`,
);

/**
 * The `dadosDoPlano.carencias` placeholder stands unquoted in the script, so its replacement has
 * to be a JavaScript array of label and value pairs, such as JSON: empty text would be a syntax
 * error, and a quoted string has no forEach. An empty array gives the single row 'Nenhuma a
 * cumprir'. The script has to come after the `periods` element, which it looks up at once. Using
 * textContent shows labels as plain text even if they contain markup. A logo that fails to load
 * removes itself, while the fixed 48px keeps the row's height.
 */
export const familyBack = familyPage(
  'verso',
  `<div class="top" style="align-items: center; height: 48px">
    <h2>Zelumar Saúde</h2><img alt="Parceiro" height="44" src="${place('urlLogoParceiroVerso')}" onerror="this.remove()">
  </div>
  <small style="margin-bottom: 6px">Carências</small><div id="periods"></div>
  <div class="fields">${field('Registro ANS', 'numeroAns')}${field('CPF', 'dadosPessoais.cpf')}</div>
  <p class="note">${place('textoAtendimentoVerso')}</p>
  <script>
    var periods = ${place('dadosDoPlano.carencias')};
    (periods.length ? periods : [{ label: 'Nenhuma a cumprir', value: '' }]).forEach(function (period) {
      var line = document.getElementById('periods').appendChild(document.createElement('p'));
      line.className = 'period';
      [period.label, period.value].forEach(function (text) {
        line.appendChild(document.createElement('span')).textContent = text;
      });
    });
  </script>`,
);
