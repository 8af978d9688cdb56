/*
 * Draws a small outlined chip with the type of a contract or grant and an icon to match.
 */
import { StyleSheet } from 'react-native';
import { showWord } from '../../../../core/i18n/knownWords';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { IconTextItem } from '../../../../ui/cards/IconTextItem';
import type { ContractGrant } from '../ContractsGrantsApi';

/**
 * Compared with the raw type, before showWord turns it into display text, so it must keep the back
 * end's spelling.
 */
const GRANT = 'Beca';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    chip: {
      alignSelf: 'flex-start',
      paddingHorizontal: dimensions.margin_s,
      paddingVertical: dimensions.margin_s / 2,
      borderWidth: dimensions.border_ml,
      borderColor: colors.general_3,
      borderRadius: dimensions.border_radius_small,
    },
    text: { ...fonts.small, marginRight: 0 },
  });

/** Whether it is a contract or a grant. */
export function TypeElement({ type }: { type: ContractGrant['tipo'] }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Stands after the hooks, which have to run in the same order in every render.
  if (!type) return null;
  // Only the exact word gets the grant icon; any other type, 'beca' in lower case included, gets
  // the contract one.
  const icon = type === GRANT ? images.grant : images.contract;
  return <IconTextItem icon={icon} text={showWord(type)} style={styles.chip} textStyle={styles.text} />;
}
