import { addEventListener } from '@react-native-community/netinfo';

/** Reports the present state soon and every change: connected or not, null while unknown. */
export const watchConnectivity = (listener: (connected: boolean | null) => void) =>
  addEventListener((state) => listener(state.isConnected));
