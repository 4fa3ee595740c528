import type { BrowserContext } from '@playwright/test';

interface TextProps {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  style?: unknown;
}

type Exports = { default: never };
type Factory = (...bundler: [...unknown[], exports: Exports, dependencies: unknown]) => void;
type Define = (factory: Factory, ...rest: unknown[]) => void;

/** Runs in the page, before the application. */
function enlarge(textSize: number) {
  const grow = (points: number) => `calc(${points}px * min(var(--text-size), var(--text-limit)))`;

  // Texts and inputs without a size of their own have 14. Those within another text take over its size and its limits.
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(`:root { --text-size: ${textSize}; --text-limit: 9 } :root [dir=auto] { font-size: ${grow(14)} }`);
  document.adoptedStyleSheets.push(sheet);

  function enlargeText(text: { render: (props: TextProps, ref: unknown) => unknown }) {
    const { render } = text;
    text.render = (props, ref) => {
      const { fontSize, lineHeight } = Object.assign({}, ...[props.style].flat(Number.POSITIVE_INFINITY));
      const growth = {
        ...(props.allowFontScaling === false && { '--text-size': '1' }),
        ...(props.maxFontSizeMultiplier && { '--text-limit': `${props.maxFontSizeMultiplier}` }),
        ...(fontSize && { fontSize: grow(fontSize) }),
        ...(lineHeight && { lineHeight: grow(lineHeight) }),
      };
      return render({ ...props, style: [props.style, growth] }, ref);
    };
  }

  function enlargeFontScale(dimensions: { get: (name: string) => object }) {
    const { get } = dimensions;
    dimensions.get = (name) => Object.assign(get(name), { fontScale: textSize });
  }

  /** The modules of react-native-web that know of text sizes, by a piece of their source. */
  const changes: [RegExp, (found: never) => void][] = [
    [/\.displayName ?= ?['"]Text(Input)?['"]/, enlargeText],
    [/fontScale: ?1\b/, enlargeFontScale],
  ];

  // The bundler's function that defines a module.
  let define: Define;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get: () => define,
    set(original: Define) {
      define = (factory, ...rest) => {
        const change = changes.find(([piece]) => piece.test(String(factory)))?.[1];
        const changed: Factory = (...bundler) => {
          factory(...bundler);
          change?.((bundler.at(-2) as Exports).default);
        };
        original(change ? changed : factory, ...rest);
      };
    },
  });
}

/** Has texts grow as on a phone whose texts are set to be larger, which no browser can do by itself. */
export const setTextSize = (context: BrowserContext, textSize: number) => context.addInitScript(enlarge, textSize);
