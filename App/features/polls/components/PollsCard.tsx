/*
 * Shows one numbered question and lets the person choose one of its choices. Up to four choices
 * stand in the card as CheckOption rows; more of them go to a FullScreenTextSelector. The card
 * holds no choice itself: chosenOf finds the chosen one from the answer, and a pick goes out
 * through onSelect as a bare value, to come back as a new answer. Without choices, an error text
 * is shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { LeftBorderCard } from '../../../ui/cards/LeftBorderCard';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { PollAnswers, PollChoice } from '../PollsApi';
import { chosenOf } from '../pollRules';
import type { PollQuestion } from '../pollsSlice';
import { CheckOption } from './CheckOption';

interface PollsCardProps {
  question: PollQuestion;
  /** The value of the chosen one of its choices. */
  answer: PollAnswers[string];
  /** Null takes the answer back. */
  onSelect: (answer: PollAnswers[string]) => void;
  /**
   * Counts from 0. The title shows index + 1, and odd indexes get the other background, so the
   * card with index 1 is titled 2 and is the first coloured one.
   */
  index: number;
  /**
   * When false, the choices and the chosen one are still shown, but disabled.
   */
  isEditable: boolean;
  /** The title of the page on which one of many choices is chosen. */
  screenName?: string;
}

/** More choices than these are on a page of their own. */
const MAX_OPTIONS = 4;
/** Alpha of the border of a question without an answer. */
const HALF = '80';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    odd: { backgroundColor: colors.primary_90 },
    content: { gap: dimensions.margin_s },
    heading: { flexDirection: 'row', gap: dimensions.margin_s / 2 },
    asterisk: { marginTop: dimensions.size_6 },
    title: { ...fonts.mediumBold, color: colors.general_1, flex: 1 },
    failure: { ...fonts.regular, color: colors.general_2 },
  });

/**
 * CheckOption needs a string, so a choice without a text gets an empty name.
 */
const nameOf = ({ text }: PollChoice) => text ?? '';
/**
 * The selector tells choices apart by value. The rows of the short list use their position as key
 * instead, which also works for missing or repeated values.
 */
const keyOf = ({ value }: PollChoice) => value;

/** A question of a poll with its choices. */
export function PollsCard({ question, answer, onSelect, index, isEditable, screenName }: PollsCardProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { title, isRequired, choices } = question;
  // HALF is appended to this for a question without a chosen option, so '#112233' would become
  // '#11223380'. That only works while the colour is a six-digit hex string.
  const border = readableColor(colors.primary, colors.base);
  // This is the very object out of question.choices, which is why the rows can compare with ===. A
  // stored answer that fits none of the choices gives undefined, and the card looks unanswered.
  const selected = chosenOf(question, answer);
  // No choice and a choice without a value both become null, so undefined is never passed on. The
  // difference counts: PollsDetailsScreen reads undefined as untouched and null as taken back.
  const select = (choice?: PollChoice | null) => onSelect(choice?.value ?? null);
  return (
    <View style={styles.card} testID="PollsCard">
      <LeftBorderCard
        standOutCard
        borderColor={selected ? border : `${border}${HALF}`}
        style={index % 2 === 1 && styles.odd}
        contentStyle={styles.content}
      >
        <View style={styles.heading}>
          {isRequired && (
            <ThemeIcon
              icon={images.asterisk}
              small
              size={dimensions.icon_size_xsmall}
              color={readableColor(colors.secondary, colors.base)}
              style={styles.asterisk}
            />
          )}
          <Text style={styles.title} accessibilityRole="header">{`${index + 1}. ${title ?? ''}`}</Text>
        </View>
        {!choices && <Text style={styles.failure}>{t('service_error_description')}</Text>}
        {choices && choices.length > MAX_OPTIONS ? (
          <FullScreenTextSelector
            options={choices}
            value={selected}
            onChange={select}
            itemName={nameOf}
            itemKey={keyOf}
            defaultValue={t('polls_selector_placeholder')}
            defaultLabel={t('polls_selector_label_modal')}
            labelComplete
            screenName={screenName}
            disabled={!isEditable}
          />
        ) : (
          <View role="radiogroup" aria-label={title ?? undefined}>
            {choices?.map((choice, position) => (
              <CheckOption
                key={position}
                name={nameOf(choice)}
                isSelected={choice === selected}
                onPress={() => select(choice === selected ? null : choice)}
                disabled={!isEditable}
              />
            ))}
          </View>
        )}
      </LeftBorderCard>
    </View>
  );
}
