import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

// A stack declares its routes with their parameters in its own `routes.ts`. Those that others open it merges into
// `ReactNavigation.RootParamList`, so that a lower floor knows them without importing anything.

/** The routes that can be opened from anywhere. */
export type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

/** A route's name with its parameters, which may be left out only where the route does without. */
export type RouteArguments = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[keyof Routes];

/** What the first screen of a functionality gets from whoever opens it. */
export interface FuncionalidadeParams {
  idFuncionalidade?: string | number;
}

/** What the screen of one record gets when a notification or a banner opens it. */
export interface RegistroParams extends FuncionalidadeParams {
  idRegistro?: string | number;
}

export type StackRoutes = Record<string, object | undefined>;
type With<Own extends StackRoutes> = Own & Omit<Routes, keyof Own>;

/** What a stack with these routes gives the screen of one of them. */
export type StackScreenProps<Own extends StackRoutes, Name extends keyof Own> = NativeStackScreenProps<With<Own>, Name>;

/** The navigation of a screen in a stack with these routes; it knows everybody's routes too. */
export const useStackNavigation = <Own extends StackRoutes = Routes>() =>
  useNavigation<NativeStackNavigationProp<With<Own>>>();
