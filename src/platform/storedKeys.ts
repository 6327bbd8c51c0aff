import AsyncStorage from '@react-native-async-storage/async-storage';

import { getItem, removeItem } from './storage';

/** The names of all stored values. */
export const getAllKeys = () => AsyncStorage.getAllKeys();
/** Several stored values with their names, in the given order. */
export const getItems = (keys: readonly string[]) =>
  Promise.all(keys.map(async (key) => [key, await getItem(key)] as const));
export const removeItems = async (keys: readonly string[]) => void (await Promise.all(keys.map(removeItem)));
