import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { acessoScreens } from '../core/functionalities/accessScreens';
import type { ConfiguracaoAcesso } from '../core/types';

/** A route of a stack: its screen and how its header looks. */
export interface StackRoute {
  name: string;
  component: ComponentType<object>;
  /** Tells the route from others; its name where none is given. */
  key?: string;
  /** An open screen closes when this changes. */
  navigationKey?: string;
  options: NativeStackNavigationOptions;
}

type AccessScreen = (typeof acessoScreens)[number];

/** The access screens that the operator has switched on, titled as configured. */
export const activeAccessRoutes = (
  screens: readonly AccessScreen[],
  configuracaoAcesso: ConfiguracaoAcesso | undefined,
): StackRoute[] =>
  screens
    .filter(({ key }) => configuracaoAcesso?.[key]?.ativo)
    .map(({ key, name, component, headerShow }) => ({
      name,
      key,
      component,
      options: { title: configuracaoAcesso?.[key]?.parametros?.textos?.tituloNavegacao, headerShown: headerShow },
    }));
