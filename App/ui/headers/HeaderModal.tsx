import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderContent } from './HeaderContent';

export interface HeaderModalProps {
  title?: string;
  goBack: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The header of a page inside a sheet, where there is no navigation to go back in. */
export const HeaderModal = (props: HeaderModalProps) => <HeaderContent {...props} />;
