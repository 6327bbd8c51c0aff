/** Pulling a list down reloads it. Give it to the list as its `refreshControl`. */
export { RefreshControl } from 'react-native';
