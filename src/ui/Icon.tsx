/*
 * Draws an Ionicons glyph, by default in ink at size 22; `IconName` comes from the component
 * itself, so a misspelt name fails to compile.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { C } from './theme';

export type IconName = ComponentProps<typeof Ionicons>['name'];

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

/** A glyph beside a label: seen, never announced. */
export function Icon({ name, size = 22, color = C.ink }: IconProps) {
  return <Ionicons name={name} size={size} color={color} aria-hidden />;
}
