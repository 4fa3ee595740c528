import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { HostInFront } from '../../kelvardi';

/** An upload panel lies over every screen, so it has to give way to a ringing call or a pressed notification. */
export function PanelHost({ children }: PropsWithChildren) {
  return <HostInFront value={useIsFocused()}>{children}</HostInFront>;
}
