/*
 * Lists a certificate's blockchain entry in a bottom sheet: the date first, then a row for each
 * mapped field that has a value. The mapping supplies label, icon and the way to read each value,
 * and BlockChainItem draws the row with its buttons. Whoever holds the ref controls the sheet.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { BlockchainInfo } from '../DegreesApi';
import { BlockChainItem } from './BlockChainItem';
import { getBlockchainParamsMapping } from './getBlockchainParamsMapping';

interface BlockchainModalProps {
  /**
   * Handed on to BottomModal as it is, so its handle is the sheet's own.
   */
  ref?: Ref<BottomModalHandle>;
  titleModal: string;
  data?: BlockchainInfo | null;
}

/**
 * The sheet's styles need the explorer colour twice, for icon and text, so it is read back from
 * explorerText instead of being worked out again.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.bold, color: colors.general_1 },
    rows: { gap: dimensions.margin_m },
    date: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    dateText: { ...fonts.small, color: colors.general_2 },
    explorer: { alignSelf: 'center', marginTop: dimensions.size_64 },
    explorerText: { ...fonts.small, color: readableColor(colors.primary, colors.general_background) },
  });

/** The sheet with a certificate's entry on a blockchain. */
export function BlockchainModal({ ref, titleModal, data }: BlockchainModalProps) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  const { images } = theme;
  // The sheet can be mounted for a certificate without an entry: an empty object lets the getters
  // below run without null checks, and the date stays blank.
  const info = data ?? {};
  return (
    <BottomModal ref={ref} testID="BlockchainModal">
      <Text style={styles.title} accessibilityRole="header">
        {titleModal}
      </Text>
      <BrandLineIcon />
      <View style={styles.rows}>
        <View style={styles.date}>
          <IconTextItem icon={images.addCalendar} text={t('markings_date_selector_placeholder')} />
          <Text style={styles.dateText}>{info.fecha}</Text>
        </View>
        {getBlockchainParamsMapping(theme).map(({ tid, label, icon, getValue }) => {
          // The mapping is built from the theme because it brings the icons; the values come from
          // the entry.
          const value = getValue(info);
          // A missing or empty value drops its whole row: an entry with a block but no hash shows
          // the block and no blank line for the hash.
          return value ? <BlockChainItem key={tid} icon={icon} label={label} value={value} /> : null;
        })}
      </View>
      <IconTextItem
        icon={images.link2}
        text={t('degrees_see_transaction')}
        iconColor={styles.explorerText.color}
        textStyle={styles.explorerText}
        style={styles.explorer}
      />
    </BottomModal>
  );
}
