/*
 * Renders a card with a warning label, a default photo and a button in place of a missing tutor.
 * The card knows nothing of the programme: the caller supplies through `onPress` where the button
 * leads, which on the tutors screen is the programme's history.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { DefaultPhoto } from '../../../ui/pictures/DefaultPhoto';

/**
 * `gap` does the spacing between the three children, and the status sets its own alignment so that
 * it is centred by itself.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_s },
    status: { alignSelf: 'center' },
    photo: { marginRight: 0 },
  });

/** Stands in the place of a tutor's card while a programme has no tutor. */
export function NoTutor({ onPress }: { onPress: () => void }) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card contentStyle={styles.content} testID="NoTutor">
      <StatusBox
        small
        icon={images.alertTriangle}
        label={t('tutors_no_tutor')}
        color={colors.warning}
        textColor={colors.warning_text}
        style={styles.status}
      />
      <DefaultPhoto disableAnimation style={styles.photo} />
      <Button label={t('tutors_view_historic')} onPress={onPress} />
    </Card>
  );
}
