/*
 * Shows the proposed places as a horizontal row of cards, or a spinner or message in the same
 * space when there are none. The parent owns the list, the loading flag and the texts; this
 * component only remembers which place was pressed last, to outline it. Each press is also
 * reported to the parent with the whole place.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { accentColor } from '../../../../../core/theme/readableColor';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import { Card } from '../../../../../ui/cards/Card';
import type { ProposedLocality } from '../../ServiceCommissionsApi';

interface LocationsProposedComponentProps {
  /**
   * Null, missing and an empty list are treated alike: the spinner or the message shows instead of
   * the row.
   */
  options?: readonly ProposedLocality[] | null;
  title: string;
  /**
   * Matters only while there are no options. Places already present stay visible during a reload.
   */
  isLoading: boolean;
  /** What is said where there are none. */
  emptyMessage: string;
  onPressOption: (place: ProposedLocality) => void;
}

/**
 * Each chip has a transparent border from the start, and `chosen` only changes its colour. Adding
 * the border on choice would shift the layout. The row's negative margin is made up for by the
 * padding in `chips`, so the first card still lines up with the title.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.medium, color: colors.general_2 },
    // The places take the room of what stood for them.
    place: { minHeight: dimensions.size_96, justifyContent: 'center' },
    text: { ...fonts.regular, color: colors.general_2 },
    subtitle: { ...fonts.small, color: colors.general_2, marginTop: dimensions.margin_s },
    // The row runs to the edges of the screen.
    row: { marginHorizontal: -dimensions.margin_m },
    chips: { gap: dimensions.margin_s, paddingHorizontal: dimensions.margin_m, paddingVertical: dimensions.margin_s },
    chip: {
      minHeight: dimensions.size_64,
      justifyContent: 'center',
      padding: dimensions.margin_s,
      borderWidth: dimensions.border_ml,
      borderColor: colors.transparent,
      borderRadius: dimensions.border_radius_regular,
    },
    chosen: { borderColor: colors.secondary },
    locality: { ...fonts.mediumRegular, color: colors.general_1 },
    region: { ...fonts.regular, color: colors.general_2 },
  });

/** The places that the university proposes for one end of a leg. */
export function LocationsProposedComponent({
  options,
  title,
  isLoading,
  emptyMessage,
  onPressOption,
}: LocationsProposedComponentProps) {
  const styles = useStyles(getStyles);
  // `useStyles` also works for a function that gives a single colour from the theme; the spinner
  // takes it as a prop, not as a style.
  const color = useStyles(accentColor);
  // The place is remembered by its name, as this is what the outline is compared with below. It
  // starts undefined, before any press.
  const [activeLocationId, setActiveLocationId] = useState<ProposedLocality['nombre_localidad']>();
  return (
    <View testID="locationsProposedComponent">
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {options?.length ? (
        <>
          <Text style={styles.subtitle}>{t('service_commissions_subtitle_proposed')}</Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.row}
            contentContainerStyle={styles.chips}
          >
            {options.map((place, index) => (
              <Card
                key={index}
                onPress={() => {
                  // The outline is local and doesn't depend on what the parent does with the
                  // choice.
                  setActiveLocationId(place.nombre_localidad);
                  onPressOption(place);
                }}
                contentStyle={[styles.chip, place.nombre_localidad === activeLocationId && styles.chosen]}
              >
                <Text style={styles.locality}>{place.nombre_localidad}</Text>
                <Text style={styles.region}>
                  {[place.nombre_provincia, place.nombre_pais].filter(Boolean).join(', ')}
                </Text>
              </Card>
            ))}
          </ScrollView>
        </>
      ) : (
        <View style={styles.place}>
          {isLoading ? (
            <ActivityIndicator accessibilityLabel={t('loading')} color={color} />
          ) : (
            <Text style={styles.text}>{emptyMessage}</Text>
          )}
        </View>
      )}
    </View>
  );
}
