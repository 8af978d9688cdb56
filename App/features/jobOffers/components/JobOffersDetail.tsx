/*
 * Lays out a single offer in full: name, company, facts, description and requirements, with the
 * button to ask for it at the end. It holds no state: the screen above tells it whether the offer
 * has been asked for and whether it can be now, and hears of a press through onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import type { JobOfferDetail } from '../JobOffersApi';
import { companyOf, JobOfferFacts } from './JobOfferFacts';

interface JobOffersDetailProps {
  data: JobOfferDetail;
  /**
   * Decides between the label and the button. It comes from the screen and isn't read here from
   * the record's inscrito, so the two must be reconciled by the caller.
   */
  isSubscribed: boolean;
  /** Whether it can be asked for now. */
  isActive: boolean;
  /**
   * Called from the button, which isn't there once the person is subscribed.
   */
  onPress: () => void;
}

/**
 * Section and the card share these styles. The name takes the width that is left, so a long one
 * wraps beside the subscribed label instead of pushing it out.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { margin: dimensions.margin_m },
    heading: { flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_m },
    name: { ...fonts.bold, flex: 1, color: colors.general_1 },
    subscribed: { ...fonts.roboto_medium_12, color: colors.success_text },
    company: { ...fonts.regular, color: colors.general_2 },
    facts: { gap: dimensions.margin_s, marginTop: dimensions.margin_m },
    section: { marginTop: dimensions.margin_l, gap: dimensions.margin_s },
    sectionTitle: { ...fonts.medium, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_2 },
    button: { marginTop: dimensions.margin_l },
  });

/**
 * A titled block of text, announced as a heading to screen readers.
 */
function Section({ title, text }: { title: string; text?: string | null }) {
  const styles = useStyles(getStyles);
  // Without text the title goes too. The check stands after useStyles because hooks must run in
  // the same order on every render, also when the text arrives later.
  if (!text) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

export function JobOffersDetail({ data, isSubscribed, isActive, onPress }: JobOffersDetailProps) {
  const styles = useStyles(getStyles);
  // The label and the button exclude each other: a subscribed offer shows the label, any other the
  // button. When isActive is false the button stays in its place but is passed on as inactive.
  return (
    <Card containerStyle={styles.card} testID="JobOffersDetail">
      <View style={styles.heading}>
        <Text style={styles.name} accessibilityRole="header">
          {data.nombre_oferta}
        </Text>
        {isSubscribed && <Text style={styles.subscribed}>{t('job_offers_subscribed')}</Text>}
      </View>
      <BrandLineIcon />
      <Text style={styles.company}>{companyOf(data)}</Text>
      <View style={styles.facts}>
        <JobOfferFacts data={data} isDetailed />
      </View>
      <Section title={t('job_offers_description')} text={data.observacion_oferta} />
      <Section title={t('job_offers_requirements')} text={data.requisitos_obligatorios} />
      {!isSubscribed && (
        <FullButton
          title={t('job_offers_button_subscribe')}
          isActive={isActive}
          onPress={onPress}
          style={styles.button}
        />
      )}
    </Card>
  );
}
