import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What every vector icon of the theme's image set takes. */
export interface IconProps {
  width?: number;
  height?: number;
  stroke?: string;
  strokeWidth?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

export type IconComponent = ComponentType<IconProps>;
