/*
 * Fills a sheet with an illustration, an explanation, a row per survey and a button to put the
 * surveys off. It keeps no state of its own. The surveys and the way to close the sheet come from
 * the owner, so it can be drawn wherever both are at hand.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import type { Survey } from '../MarksApi';

interface MarksEvaluationsProps {
  evaluations: readonly Survey[];
  /**
   * Called from the button at the bottom. Following a survey's link doesn't call it, so nothing
   * here closes the sheet at that moment.
   */
  close: () => void;
}

/**
 * The teacher's name takes the free width of its row, so a long one wraps there and the link
 * beside it keeps its place.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center' },
    title: { ...fonts.bold, color: colors.general_1, textAlign: 'center', marginTop: dimensions.margin_m },
    subtitle: { ...fonts.regular, color: colors.general_2, textAlign: 'center', marginTop: dimensions.margin_s },
    list: { alignSelf: 'stretch', marginVertical: dimensions.margin_m },
    survey: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_m,
      paddingVertical: dimensions.margin_m,
    },
    teacher: { ...fonts.regular, flex: 1, color: colors.general_1 },
  });

/** The teaching surveys that a student has to answer before a mark is shown. */
export function MarksEvaluations({ evaluations, close }: MarksEvaluationsProps) {
  const { theme, isDark } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  // The illustration is a component, not an image source. The capital letter matters: JSX would
  // take a lowercase name for a built-in element.
  const Illustration = isDark ? images.illustrations.motivationDark : images.illustrations.motivation;
  // A survey without an address keeps its row and the teacher's name, but has no link. The double
  // negation turns an empty address into false, since React Native can't render a bare string
  // outside a Text. Rows are keyed by index because one teacher may occur in several surveys, and
  // names would then clash as keys.
  return (
    <View style={styles.content}>
      <Illustration width={dimensions.image_xxl} height={dimensions.image_xxl} fill={colors.primary} />
      <Text style={styles.title} accessibilityRole="header">
        {t('marks_evaluations_modal_title')}
      </Text>
      <Text style={styles.subtitle}>{t('marks_evaluations_modal_subtitle')}</Text>
      {/* The sheet scrolls: a list that did so too would take its swipes. */}
      <View style={styles.list}>
        {evaluations.map(({ nombre_profesor, url_evaluacion }, index) => (
          <View key={index} style={styles.survey}>
            <Text style={styles.teacher}>{nombre_profesor}</Text>
            {!!url_evaluacion && (
              <ActionSubject value={nombre_profesor}>
                <LinkButton link={url_evaluacion} label={t('marks_evaluations_modal_link')} showIcon={false} />
              </ActionSubject>
            )}
          </View>
        ))}
      </View>
      <Button label={t('marks_evaluations_modal_later')} onPress={close} />
    </View>
  );
}
