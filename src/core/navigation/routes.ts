import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

// Each stack declares its routes and their parameters in its own `routes.ts`. Routes that other folders open are also
// added to `ReactNavigation.RootParamList` there, so that those folders needn't import the stack.

/** The routes that can be opened from anywhere. */
export type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

/** A route's name and parameters. The parameters are optional if the route needs none. */
export type RouteArguments = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[keyof Routes];

/** The parameters of a functionality's first screen. */
export interface FuncionalidadeParams {
  idFuncionalidade?: string | number;
}

/** The parameters of the screen for one record, when a notification or a banner opens it. */
export interface RegistroParams extends FuncionalidadeParams {
  idRegistro?: string | number;
}

export type StackRoutes = Record<string, object | undefined>;
type With<Own extends StackRoutes> = Own & Omit<Routes, keyof Own>;

/** The properties of a screen in a stack with these routes. */
export type StackScreenProps<Own extends StackRoutes, Name extends keyof Own> = NativeStackScreenProps<With<Own>, Name>;

/** The navigation object for a screen in a stack with these routes. It can also open all routes of `Routes`. */
export const useStackNavigation = <Own extends StackRoutes = Routes>() =>
  useNavigation<NativeStackNavigationProp<With<Own>>>();
