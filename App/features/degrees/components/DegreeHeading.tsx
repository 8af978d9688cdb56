/*
 * Draws the validity, name and date of issue of a degree, each taken from the record. It returns a
 * fragment, so the pieces become direct children of the caller's view and take their place in its
 * layout. Validity and date are left out when there is nothing to show, while the name and the
 * brand line stay.
 */
import { StyleSheet, Text, View } from 'react-native';
import { qumoDate } from '../../../core/clock';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Status } from '../../../ui/indicators/Status';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { DegreeRecord } from '../DegreesApi';
import { DegreeStatusMap } from './DegreeStatusMap';

/**
 * The centred part grows into the free height of its parent, which matters on the card, where the
 * content is stretched; the validity keeps to the end of the line above it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    validity: { alignSelf: 'flex-end' },
    centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    icon: { marginBottom: dimensions.margin_s },
    name: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    line: { marginBottom: dimensions.margin_s },
    issued: { ...fonts.regular, color: colors.general_2, textAlign: 'center' },
  });

/** What a degree is known by, on its card and on its own screen: validity, name and date of issue. */
export function DegreeHeading({ data, showIcon }: { data: DegreeRecord; showIcon?: boolean }) {
  // The whole theme is kept as well as its parts, because the status map is built from it.
  const { theme } = useTheme();
  const { colors, dimensions, images } = theme;
  const styles = useStyles(getStyles);
  const { titulacion, validez } = data;
  // The line with the date depends on this formatted text, not on the raw field: an empty result
  // leaves out the label too.
  const issued = parseFullDateReducedFormat(qumoDate(data.fecha_expedicion));
  // The validity code serves as both code and name of the status. "001" is in the map with a green
  // background; null, an empty string or the number 0 draws no status at all.
  return (
    <>
      {!!validez && (
        <Status
          status={{ codigo: validez, nombre: validez }}
          statusMap={DegreeStatusMap(theme)}
          small
          style={styles.validity}
        />
      )}
      <View style={styles.centred}>
        {showIcon && (
          <ThemeIcon
            icon={images.titulo}
            size={dimensions.circularButtonSmall}
            color={colors.general_2}
            style={styles.icon}
          />
        )}
        <Text style={styles.name} accessibilityRole="header">
          {titulacion?.trim()}
        </Text>
        <BrandLineIcon style={styles.line} />
        {!!issued && <Text style={styles.issued}>{`${t('degrees_issued')} ${issued}`}</Text>}
      </View>
    </>
  );
}
