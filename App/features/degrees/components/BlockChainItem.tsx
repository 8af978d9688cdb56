/*
 * Shows one field of a blockchain entry as a row with its label, a button that copies the value
 * and one that unfolds it. Both buttons work on the same value, so it can be copied without being
 * shown. Each row keeps its own state, so several values can be open at once.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { serviceErrorLog } from '../../../core/logs';
import type { IconComponent } from '../../../core/theme/icon';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { announce } from '../../../platform/accessibility';
import { copyText } from '../../../platform/clipboard';
import { Button } from '../../../ui/buttons/Button';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { useWait } from '../../../ui/hooks/useWait';

interface BlockChainItemProps {
  icon: IconComponent;
  label: string;
  /**
   * Copied and shown exactly as given; the sheet leaves out a field without a value, so no empty
   * row comes here.
   */
  value: string;
}

/** How long the copy button shows that it has copied. */
const CONFIRMATION_TIME = 2000;

/**
 * The value's text colour is worked out against the light blue that lies behind it, not against
 * the sheet's background; change the two together.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    label: { flex: 1 },
    value: {
      ...fonts.regular,
      color: readableColor(colors.general_1, colors.status_light_blue),
      marginTop: dimensions.margin_s,
      padding: dimensions.margin_s,
      borderRadius: dimensions.border_radius_small,
      backgroundColor: colors.status_light_blue,
      overflow: 'hidden',
    },
  });

/** A field of a blockchain entry, whose long value is shown on demand. */
export function BlockChainItem({ icon, label, value }: BlockChainItemProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [showValue, setShowValue] = useState(false);
  const [isCopied, setIsCopied] = useState(false);
  const wait = useWait();

  const copy = async () => {
    try {
      // Everything below waits for the clipboard: if copying fails, nothing is announced and the
      // check mark doesn't appear.
      await copyText(value);
      announce(t('toast_success'));
      setIsCopied(true);
      // The check mark stays for 2000 ms, and the copy icon returns only if the wait reports that
      // it ran to its end.
      if (await wait(CONFIRMATION_TIME)) setIsCopied(false);
    } catch (error) {
      // Caught here because the button's press handler doesn't wait for the promise; the failure
      // goes to the log and the row stays as it was.
      serviceErrorLog(error);
    }
  };
  return (
    <View testID="BlockChainItem">
      <View style={styles.row}>
        <IconTextItem icon={icon} text={label} style={styles.label} />
        <Button icon={isCopied ? images.check : images.copy} onPress={copy} accessibityText={label} />
        <Button
          icon={showValue ? images.eyeOff : images.eye}
          onPress={() => setShowValue(!showValue)}
          accessibityText={`${label}. ${t(showValue ? 'markings_widget_show_less' : 'show_more_text')}`}
        />
      </View>
      {showValue && <Text style={styles.value}>{value}</Text>}
    </View>
  );
}
