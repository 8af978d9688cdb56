/*
 * Lays out everything about one purchase from top to bottom: status, description and facts, then
 * the economic file, the cost and the contract's processing. All of it comes from the single
 * `data` prop, and parts without data are left out together with their headings. The contract is
 * checked before its section is opened, and `ProcessingCard` then draws it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { Fact } from '../../../shared/requests/Fact';
import type { PurchaseContract, PurchaseRequest } from '../PurchaseRequestsApi';
import { ProcessingCard } from './ProcessingCard';
import { PurchaseRequestFacts } from './PurchaseRequestFacts';
import { PurchaseStatus } from './PurchaseStatus';
import { TotalAmount } from './TotalAmount';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    detail: { margin: dimensions.margin_m, gap: dimensions.margin_l },
    facts: { gap: dimensions.margin_s },
    title: { ...fonts.bold, color: colors.general_1 },
    sectionTitle: { ...fonts.medium, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * Marks its title as a header, so that screen readers can jump from section to section.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.facts}>
      <Text style={styles.sectionTitle} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}

/** A manager is told only with an address to write to. */
const hasNews = (contract: PurchaseContract) =>
  !!contract.estado_tramitacion ||
  !!contract.nombre_adjudicatario ||
  (!!contract.nombre_gestor_tramitacion && !!contract.email_gestor_tramitacion);

export function PurchaseRequestDetail({ data }: { data: PurchaseRequest }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Undefined when the list is null, absent or empty, which the check further down covers in one
  // go.
  const contract = data.contrato?.[0];
  // `expediente_economico` may be a number, so `!!` matters: a bare 0 would otherwise be rendered
  // outside a `Text`, which React Native rejects. `hasNews` keeps the processing heading from
  // standing over a card with nothing in it, for instance when a manager is named without an
  // address.
  return (
    <View style={styles.detail} testID="PurchaseRequestDetail">
      <View style={styles.facts}>
        <PurchaseStatus data={data} />
        {!!data.descripcion && (
          <Text style={styles.title} accessibilityRole="header">
            {data.descripcion}
          </Text>
        )}
        <PurchaseRequestFacts data={data} isDetailed />
      </View>
      {!!data.expediente_economico && (
        <Section title={t('purchase_requests_contract')}>
          <Fact icon={images.barcode} value={data.expediente_economico} />
          {!!data.descrip_expediente_economico && <Text style={styles.text}>{data.descrip_expediente_economico}</Text>}
        </Section>
      )}
      <TotalAmount amount={data.importe_total} />
      {contract && hasNews(contract) && (
        <Section title={t('purchase_requests_processing')}>
          <ProcessingCard data={contract} />
        </Section>
      )}
    </View>
  );
}
