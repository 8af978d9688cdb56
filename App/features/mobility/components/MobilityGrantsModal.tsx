/*
 * Shows the form in which a student picks a study plan and gives or withholds consent before
 * asking for a place. The choice lives in local state, seeded from an earlier one if there is one,
 * and leaves through onAccept. It sends nothing itself: the screen keeps the choice and dispatches
 * the request. It also adds its choice type to the shared drafts, so that it can be kept by grant.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { CheckBox } from '../../../ui/fields/CheckBox';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import type { StudyPlan } from '../../shared/academic/AcademicApi';
import type { MobilityGrant } from '../MobilityGrantsApi';

/** What a student chooses for a request. */
export interface GrantChoice {
  /**
   * The whole plan is kept, not just its code, so the selector can show it again when the form
   * reopens.
   */
  plan: StudyPlan;
  isShared: boolean;
}

/**
 * Merges a key into the Drafts interface, which is what lets the screen call
 * useDrafts('grantChoices') with typed choices. This exists for the type checker alone, and the
 * path has to lead to the module that declares Drafts.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    /** What was last sent for each grant. */
    grantChoices: GrantChoice;
  }
}

interface MobilityGrantsModalProps {
  grant: MobilityGrant;
  /**
   * Null while the plans are being fetched and after a failed fetch.
   */
  studyPlans: readonly StudyPlan[] | null;
  screenName?: string;
  /** What is chosen at first. */
  firstChoice?: GrantChoice;
  /**
   * Called with a plan in every case, since the button does nothing while none is chosen.
   */
  onAccept: (choice: GrantChoice) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center' },
    title: { ...fonts.bold, color: colors.general_1, textAlign: 'center', marginTop: dimensions.margin_m },
    university: { ...fonts.regular, color: colors.general_2, textAlign: 'center', marginTop: dimensions.margin_s },
    plan: { alignSelf: 'stretch', marginTop: dimensions.margin_l },
    consent: { alignSelf: 'stretch', marginVertical: dimensions.margin_l },
  });

/** Asks for a grant: with which study plan, and whether the host university may know of the student. */
export function MobilityGrantsModal({
  grant,
  studyPlans,
  screenName,
  firstChoice,
  onAccept,
}: MobilityGrantsModalProps) {
  const { theme, isDark } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  // useState reads firstChoice on mounting only; after that the state follows what the student
  // picks.
  const [plan, setPlan] = useState(firstChoice?.plan ?? null);
  // Consent is off unless an earlier choice had it on, so nothing is shared by default.
  const [isShared, setIsShared] = useState(firstChoice?.isShared ?? false);
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable that holds a component.
  const Illustration = isDark ? images.illustrations.officeWorkDark : images.illustrations.officeWork;
  // The plan is tested twice: isActive governs the button's state, and the check in onPress
  // narrows the type, so that onAccept cannot receive null.
  return (
    <View style={styles.content}>
      <Illustration width={dimensions.image_xl} height={dimensions.image_xl} fill={colors.primary} />
      <Text style={styles.title} accessibilityRole="header">
        {grant.nombre_tipo_movilidad}
      </Text>
      <Text style={styles.university}>{grant.nombre_universidad}</Text>
      <FullScreenTextSelector
        options={studyPlans}
        value={plan}
        onChange={setPlan}
        defaultValue={t('filter_screen_study_plan_placeholder')}
        screenName={screenName}
        itemName={({ nombre_programa }) => nombre_programa}
        style={styles.plan}
      />
      <CheckBox
        label={t('mobility_grants_share_consent')}
        defaultValue={isShared}
        onPress={setIsShared}
        containerStyle={styles.consent}
      />
      <FullButton
        title={t('accept_button')}
        useSmallStyle
        isActive={!!plan}
        onPress={() => plan && onAccept({ plan, isShared })}
      />
    </View>
  );
}
