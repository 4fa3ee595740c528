import { createContext } from 'react';

/** False while another screen covers the one that opened the panel. The panel waits out of sight; its uploads go on. */
export const HostInFront = createContext(true);
