import { type DrawingProps, SvgIcon } from './SvgIcon';
import { dashboardSymbols } from './symbols';

const isBuiltIn = (name?: string): name is keyof typeof dashboardSymbols =>
  name !== undefined && Object.hasOwn(dashboardSymbols, name);

/** The built-in icon with this name. An unknown name gives the icon of the provider network. */
export function BuiltInIcon({ name, ...props }: DrawingProps & { name?: string }) {
  return <SvgIcon name={dashboardSymbols[isBuiltIn(name) ? name : 'Dash_rede']} {...props} />;
}
