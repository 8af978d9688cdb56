/*
 * Draws a row with the photo and the name of one tutor, which heads that tutor's group of
 * observations.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { CirclePhoto } from '../../../ui/pictures/CirclePhoto';
import type { ObservationGroup } from '../tutoredStudentsSlice';

/**
 * The name takes the width that the photo leaves, so a long one wraps inside the row instead of
 * running out of it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: dimensions.margin_s,
      marginBottom: dimensions.margin_m,
    },
    name: { ...fonts.medium, color: colors.general_1, flex: 1 },
  });

/** Stands over what one of the other tutors has written. */
export function TutorObservationsHeader({ tutor }: { tutor: ObservationGroup }) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The name goes to CirclePhoto as well as to the text beside it; the text is marked as a header,
  // so a screen reader can move from one tutor to the next.
  return (
    <View style={styles.row} testID="TutorObservationsHeader">
      <CirclePhoto
        imageUri={tutor.photo}
        size={dimensions.size_40}
        iconSize={dimensions.size_28}
        namePhoto={tutor.name}
      />
      <Text style={styles.name} accessibilityRole="header">
        {tutor.name}
      </Text>
    </View>
  );
}
