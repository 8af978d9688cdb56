import type { StyleProp, ViewStyle } from 'react-native';
import { capitalize } from '../../core/capitalize';
import { showWord } from '../../core/i18n/knownWords';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { StatusBox } from './StatusBox';

export interface StatusMapEntry {
  /** The status code that the row stands for. */
  tid: string;
  backgroundColor?: string;
  textColor?: string;
  /** Without it the status's own name is shown. */
  label?: string;
  icon?: IconComponent;
}

export interface StatusProps {
  status?: { codigo?: string | number | null; nombre?: string | number | null } | null;
  statusMap: readonly StatusMapEntry[];
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Status({ status, statusMap, small, style }: StatusProps) {
  const { colors } = useTheme().theme;
  const code = status?.codigo;
  // A code sent as a number has lost its leading zeros.
  const entry = statusMap.find(({ tid }) => (typeof code === 'number' ? Number(tid) === code : tid === code));
  const label = entry?.label ?? capitalize(showWord(status?.nombre));
  if (!label && !entry?.icon) return null;
  return (
    <StatusBox
      label={label}
      color={entry?.backgroundColor ?? colors.general_3}
      textColor={entry?.textColor ?? colors.general_1}
      icon={entry?.icon}
      small={small}
      style={style}
    />
  );
}
