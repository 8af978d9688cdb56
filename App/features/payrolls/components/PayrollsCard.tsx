/*
 * Lays out a whole payslip: the net pay card, the buttons for its receipts, and a card for each
 * remaining block. Blocks and receipts are both told apart by their place in the list, so their
 * nulls are skipped while drawing and not filtered out beforehand. A pressed receipt goes back to
 * the parent, which opens it.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import type { PayrollBlock, PayrollDetail, PayrollReceipt } from '../RenumerationsApi';
import { NetPayCard } from './NetPayCard';
import { RenumerationCard } from './RenumerationCard';

interface PayrollsCardProps {
  /** The first is the net pay, the second what was earned, and the others what was kept back. */
  blocks: readonly (PayrollBlock | null)[];
  /**
   * May be null or absent as a whole, and so may each place in it.
   */
  receipts: PayrollDetail['descargas'];
  onPressReceipt: (receipt: PayrollReceipt) => void;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    container: { margin: dimensions.margin_m, gap: dimensions.margin_l },
    receipts: { flexDirection: 'row', justifyContent: 'center', marginTop: dimensions.margin_m },
    receipt: { flex: 1, justifyContent: 'center', paddingVertical: dimensions.margin_s },
    divider: { width: dimensions.border_ml, backgroundColor: colors.general_3 },
  });

/** A payslip with its receipts. */
export function PayrollsCard({ blocks: [netPay, ...blocks], receipts, onPressReceipt }: PayrollsCardProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The order must match that of the receipts, as the index is all that joins a label to its file.
  const labels = [t('renumerations_download_receipt'), t('renumerations_download_retroactive_receipt')];
  // Pairs are made before the gaps are dropped: [null, later] gives one button with the
  // retroactive label, and no divider, because it is then the first one shown.
  const shown = labels.flatMap((label, index) => {
    const receipt = receipts?.[index];
    return receipt ? [{ label, receipt }] : [];
  });
  // The net pay has been taken off the blocks, so index 0 is what was earned, in green, and the
  // rest are red. A null block keeps its index: if the earnings are missing, the next block is
  // still red.
  return (
    <View style={styles.container} testID="PayrollsCard">
      <View>
        {netPay && <NetPayCard data={netPay} />}
        {shown.length > 0 && (
          <View style={styles.receipts}>
            {shown.map(({ label, receipt }, index) => (
              <Fragment key={label}>
                {index > 0 && <View style={styles.divider} />}
                <DownloadButton small label={label} onPress={() => onPressReceipt(receipt)} style={styles.receipt} />
              </Fragment>
            ))}
          </View>
        )}
      </View>
      {blocks.map(
        (block, index) =>
          block && (
            <RenumerationCard key={index} data={block} color={index === 0 ? colors.status_green : colors.status_red} />
          ),
      )}
    </View>
  );
}
