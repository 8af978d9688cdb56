/*
 * Draws the card on a purchase's contract in up to three parts: its processing status, the
 * awardee, and the manager with a button to write to them. Each part depends on different fields,
 * so the card copes with a contract of which little is known. It expects its caller to have
 * checked that there is something to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { EmailButton } from '../../../../ui/buttons/EmailButton';
import { Card } from '../../../../ui/cards/Card';
import { Status } from '../../../../ui/indicators/Status';
import type { PurchaseContract } from '../PurchaseRequestsApi';
import { ProcessingStatusMap } from '../purchaseStatusMaps';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { gap: dimensions.margin_s },
    caption: { ...fonts.small, color: colors.general_2 },
    name: { ...fonts.regular, color: colors.general_1 },
    manager: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: dimensions.margin_s,
      paddingTop: dimensions.margin_s,
    },
    nextBlock: { borderTopWidth: dimensions.border_s, borderTopColor: colors.general_3 },
    contact: { flex: 1 },
  });

/** Whom a purchase was awarded to, and who sees to its contract. */
export function ProcessingCard({ data }: { data: PurchaseContract }) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The awardee's document number isn't taken out here because it is read only inside the
  // awardee's block, and so never appears without a name.
  const { estado_tramitacion, nombre_adjudicatario, nombre_gestor_tramitacion, email_gestor_tramitacion } = data;
  // The `!!` turns an empty text into false; React Native fails on a bare string outside a `Text`.
  // The manager's block needs both name and address, as `hasNews` does in `PurchaseRequestDetail`,
  // and the two conditions must stay in step. Its dividing line is drawn only when a status or an
  // awardee stands above it.
  return (
    <Card contentStyle={styles.content} testID="ProcessingCard">
      <Status
        small
        status={{ codigo: estado_tramitacion, nombre: estado_tramitacion }}
        statusMap={ProcessingStatusMap(theme)}
      />
      {!!nombre_adjudicatario && (
        <View>
          <Text style={styles.caption}>{`${t('purchase_awardee_name')}:`}</Text>
          <Text style={styles.name}>{nombre_adjudicatario}</Text>
          {!!data.numero_documento_adjudicatario && (
            <Text style={styles.name}>{data.numero_documento_adjudicatario}</Text>
          )}
        </View>
      )}
      {!!nombre_gestor_tramitacion && !!email_gestor_tramitacion && (
        <View style={[styles.manager, (!!estado_tramitacion || !!nombre_adjudicatario) && styles.nextBlock]}>
          <View style={styles.contact}>
            <Text style={styles.caption}>{`${t('purchase_requests_manager')}:`}</Text>
            <Text style={styles.name}>{nombre_gestor_tramitacion}</Text>
            <Text style={styles.name}>{email_gestor_tramitacion}</Text>
          </View>
          <EmailButton email={email_gestor_tramitacion} />
        </View>
      )}
    </Card>
  );
}
