/*
 * Draws the form for a place on an edition: a priority, an optional reason and the button to send.
 * The draft belongs to the parent, which gets each change as a partial and passes the new draft
 * back; only the visibility of the help text is kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { Touchable } from '../../../ui/buttons/Touchable';
import { InfoBox } from '../../../ui/cards/InfoBox';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { InputBox } from '../../../ui/fields/InputBox';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';

/**
 * BasicTags wants an id and a name, so 3 becomes { tid: 3, name: "3" }. The id stays a number, as
 * the request's prioridad is one, and the range matches its 1 to 5.
 */
const PRIORITIES = [1, 2, 3, 4, 5].map((tid) => ({ tid, name: String(tid) }));

/** What is filled in for a place on an edition of a course. */
export interface TrainingDraft {
  /**
   * Required, unlike the reason: a draft has to start with a priority, because the chips do not
   * allow clearing it.
   */
  priority: number;
  reason?: string;
}

/**
 * Registers the draft's type with the shared drafts under trainingRequests, so that this key is
 * typed wherever the drafts are used.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    trainingRequests: TrainingDraft;
  }
}

interface TrainingRequestFormProps {
  draft: TrainingDraft;
  /**
   * Receives only the changed field, either priority or reason, so the parent has to merge it into
   * the draft; replacing the draft would lose the other one.
   */
  onChange: (changes: Partial<TrainingDraft>) => void;
  onSend: () => void;
  /**
   * Makes the send button inactive while a request is under way, against sending the same one
   * twice.
   */
  isSending: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m },
    head: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    label: { ...fonts.medium, color: colors.general_1 },
    // The row of chips brings a margin of its own, for the edge of a screen.
    chips: { marginHorizontal: -dimensions.margin_m },
  });

export function TrainingRequestForm({ draft, onChange, onSend, isSending }: TrainingRequestFormProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The icon only opens the help and the box closes itself, so pressing the icon again changes
  // nothing.
  const [isHelpShown, setIsHelpShown] = useState(false);
  const help = t('training_priority_description');
  // onPressTag hands over a list of active ids, of which the first is taken. With multiple
  // selection and deselecting both turned off, that list should hold exactly one: pressing 4 while
  // 2 is active gives { priority: 4 }.
  return (
    <View style={styles.form}>
      <View style={styles.head}>
        <Text style={styles.label} accessibilityRole="header">
          {t('training_priority')}
        </Text>
        <Touchable onPress={() => setIsHelpShown(true)} accessibityText={t('help_title')}>
          <ThemeIcon icon={images.alert} small />
        </Touchable>
      </View>
      {isHelpShown && <InfoBox text={help} close={() => setIsHelpShown(false)} />}
      <View style={styles.chips}>
        <BasicTags
          tags={PRIORITIES}
          activeTags={[draft.priority]}
          allowMultipleSelection={false}
          allowDeselectAll={false}
          onPressTag={([priority]) => onChange({ priority })}
          accesibilityLabel={t('training_priority')}
        />
      </View>
      <InputBox
        placeholder={t('training_modal_placeholder')}
        defaultValue={draft.reason}
        onChangeInput={(reason) => onChange({ reason })}
        handleKeyboardEvents
      />
      <FullButton title={t('training_request')} isActive={!isSending} onPress={onSend} />
    </View>
  );
}
