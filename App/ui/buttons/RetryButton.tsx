import { StyleSheet } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from './FullButton';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ button: { alignSelf: 'center', margin: dimensions.margin_m } });

/** Under the rows of a list, a page of which could not be had. */
export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <FullButton title={t('error_retry_button')} onPress={onPress} useSmallStyle style={useStyles(getStyles).button} />
);
