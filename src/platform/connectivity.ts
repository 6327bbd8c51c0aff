import { addEventListener } from '@react-native-community/netinfo';

/** Reports the current state soon, and then every change: connected or not, null while unknown. */
export const watchConnectivity = (listener: (connected: boolean | null) => void) =>
  addEventListener((state) => listener(state.isConnected));
