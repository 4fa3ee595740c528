import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useSelector } from '../../core/store';
import { getEstiloNavigationBar, isIOS, setNavigationBarPadrao } from '../theme';
import { HeaderTitle } from './HeaderTitle';

/** Options for the headers that the navigation library draws. */
export function useNavigationBar(): NativeStackNavigationOptions {
  const options = setNavigationBarPadrao(useSelector(getEstiloNavigationBar));
  if (isIOS()) return options;
  // The library's own title grows with the phone's texts, until it covers the back button.
  return {
    ...options,
    headerTitle: ({ children }) => <HeaderTitle style={options.headerTitleStyle}>{children}</HeaderTitle>,
  };
}
