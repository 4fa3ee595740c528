import { type DrawingProps, SvgIcon, type SymbolName } from './SvgIcon';

const drawings = {
  Switch_off: 'toggle_off',
  Switch_on: 'toggle_on',
  Arrow_chevron: 'chevron_right',
} as const satisfies Record<string, SymbolName>;

const isKnown = (name?: string): name is keyof typeof drawings => name !== undefined && Object.hasOwn(drawings, name);

/** A switch or a chevron by its name. An unknown name gives a chevron. */
export function StaticIcon({ name, ...props }: DrawingProps & { name?: string }) {
  return <SvgIcon name={drawings[isKnown(name) ? name : 'Arrow_chevron']} {...props} />;
}
