/*
 * Lays out a degree's own screen: the heading, the certificate passed in as children, and the ways
 * to validate it. Which buttons appear follows from three things: the public code, the blockchain
 * entry and the address for checking. Sheets are not opened here; the parent does that through the
 * two callbacks, while the link is opened and shared directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { ShareButton } from '../../../ui/buttons/ShareButton';
import { openOutside } from '../../../ui/openOutside';
import type { DegreeRecord } from '../DegreesApi';
import { DegreeHeading } from './DegreeHeading';

interface DegreesDetailComponentProps {
  data: DegreeRecord;
  /** Where others check the degree; the university may have no such page. */
  url?: string;
  /**
   * Called from a button that needs just the address, so it can come for a degree without a public
   * code.
   */
  openQr: () => void;
  /**
   * Called from a button that is there when the blockchain entry has at least one filled field.
   */
  openBlockchain: () => void;
  /** The certificate. */
  children: ReactNode;
}

/**
 * Takes the theme whole, since the accent colour is worked out from all of it; the share button
 * later reuses that colour.
 */
const getStyles = (theme: Theme) => {
  const { colors, dimensions, fonts } = theme;
  return StyleSheet.create({
    content: { padding: dimensions.margin_m, paddingHorizontal: dimensions.margin_xxl / 2 },
    block: { marginTop: dimensions.margin_m },
    label: { ...fonts.regular, color: colors.general_2 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_m,
      marginTop: dimensions.margin_s,
      paddingBottom: dimensions.margin_m,
      borderBottomWidth: dimensions.border_s,
      borderBottomColor: colors.general_3,
    },
    code: { ...fonts.mediumBold, color: accentColor(theme), flex: 1 },
    share: { alignSelf: 'flex-start', marginTop: dimensions.margin_m },
  });
};

export function DegreesDetailComponent({ data, url, openQr, openBlockchain, children }: DegreesDetailComponentProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { cod_expediente_publico: code, info_blockchain } = data;
  // An entry whose fields are all empty counts as none: { fecha: null, bloque: '' } gives false, {
  // fecha: null, bloque: '12' } gives true. A missing entry becomes {} and gives false as well.
  const hasBlockchain = Object.values(info_blockchain ?? {}).some(Boolean);
  // Opening and sharing need both code and address. With an address but no code, link is
  // undefined: the QR button shows, the link and share buttons don't. The address is used as
  // received, and the code is not added to it here.
  const link = code ? url : undefined;
  const iconSize = dimensions.icon_size_medium;
  // The validation block appears if any of the three is there. Without a code its text stays empty
  // but still takes the free width, which keeps the buttons at the end of the row.
  return (
    <View style={styles.content} testID="DegreesDetailComponent">
      <DegreeHeading data={data} />
      <View style={styles.block}>{children}</View>
      {(!!code || hasBlockchain || !!url) && (
        <View style={styles.block}>
          <Text style={styles.label}>{t('degrees_validate')}</Text>
          <View style={styles.row}>
            <Text style={styles.code} selectable>
              {code}
            </Text>
            {hasBlockchain && (
              <Button
                icon={images.codeSandbox}
                iconSize={iconSize}
                onPress={openBlockchain}
                accessibityText={t('degrees_blockchain_information')}
              />
            )}
            {!!url && (
              <Button
                icon={images.qrCode}
                iconSize={iconSize}
                onPress={openQr}
                accessibityText={t('degrees_qr_code')}
              />
            )}
            {!!link && (
              <Button
                icon={images.link2}
                iconSize={iconSize}
                onPress={() => openOutside(link)}
                accessibityText={t('degrees_validate')}
              />
            )}
          </View>
        </View>
      )}
      {!!link && <ShareButton data={link} small label color={styles.code.color} style={styles.share} />}
    </View>
  );
}
