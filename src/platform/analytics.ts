import * as Firebase from '@react-native-firebase/analytics';

export type CommerceItem = {
  item_id?: string;
  item_name?: string;
  item_category?: string;
  item_variant?: string;
  price?: number;
  quantity?: number;
};
export type CommerceEvent = { currency: string; value: number; items: CommerceItem[]; transaction_id?: string };

export const logScreenView = (name: string) =>
  Firebase.logScreenView(Firebase.getAnalytics(), { screen_name: name, screen_class: name });
export const logViewItem = (event: CommerceEvent) => Firebase.logViewItem(Firebase.getAnalytics(), event);
export const logAddToCart = (event: CommerceEvent) => Firebase.logAddToCart(Firebase.getAnalytics(), event);
export const logPurchase = (event: CommerceEvent) => Firebase.logPurchase(Firebase.getAnalytics(), event);
export const logEvent = async (name: string, details: Record<string, string | number>) =>
  Firebase.logEvent<string>(Firebase.getAnalytics(), name, details);
