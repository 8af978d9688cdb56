/*
 * Wraps whatever it is given in a card with a title and a help button. The button brings up an
 * explanation between the title row and the content, and the explanation's own close action takes
 * it away again.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../../ui/buttons/Touchable';
import { Card } from '../../ui/cards/Card';
import { InfoBox } from '../../ui/cards/InfoBox';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';

/**
 * The title takes the free width of the row, which keeps the help icon at the far edge and lets a
 * long title wrap.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_m },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    title: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/** Lies around the field of the invitation code and explains what the code is for. */
export function CheckCodeCard({ children }: { children: ReactNode }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Local to the card, so the help is closed again after a remount. The help button only opens: a
  // second press changes nothing.
  const [isHelpShown, setIsHelpShown] = useState(false);
  return (
    <Card contentStyle={styles.content} testID="CheckCodeCard">
      <View style={styles.row}>
        <Text style={styles.title} accessible accessibilityRole="header">
          {t('login_check_code_pending_dk')}
        </Text>
        <Touchable onPress={() => setIsHelpShown(true)} accessibityText={t('help_title')}>
          <ThemeIcon icon={images.help} small />
        </Touchable>
      </View>
      {isHelpShown && <InfoBox text={t('login_check_code_info_dk')} close={() => setIsHelpShown(false)} />}
      {children}
    </Card>
  );
}
