import type { StackNavigationOptions } from '@react-navigation/stack';

/** Phones have their own way to move from screen to screen. */
export const cardMotion: StackNavigationOptions = {};
