import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { acessoScreens } from '../core/functionalities/accessScreens';
import type { ConfiguracaoAcesso } from '../core/types';

/** A route of a stack: its screen and the options of its header. */
export interface StackRoute {
  name: string;
  component: ComponentType<object>;
  /** Identifies the route if several have the same name. By default, the name. */
  key?: string;
  /** When this changes, the navigation library closes the open screen. */
  navigationKey?: string;
  options: NativeStackNavigationOptions;
}

type AccessScreen = (typeof acessoScreens)[number];

/** The routes of the access screens that the operator has switched on, with the configured titles. */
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
      options: { title: configuracaoAcesso?.[key]?.parametros?.textos?.tituloNavegacao ?? '', headerShown: headerShow },
    }));
