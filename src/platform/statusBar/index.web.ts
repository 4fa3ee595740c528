/*
 * Draws no status bar and gives the navigation's screens no options for one.
 */
import type { ComponentType } from 'react';
import type { ScreenOptions, StatusBarProps } from './types';

/** A browser has none. */
export const StatusBar: ComponentType<StatusBarProps> = () => null;

export const useStatusBarOptions = (): ScreenOptions => ({});
