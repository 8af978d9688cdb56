/*
 * Renders one titled group of trip documents as file cards, each with a download button and, where
 * the record permits it, a delete button. The component keeps no state of its own: pressing a
 * button hands the whole document record back to the parent through the matching callback. The
 * time zone comes from the user part of the store and decides which calendar day each insertion
 * date falls on.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { toQumoDate } from '../../../../core/zoneDates';
import type { TranslationKey } from '../../../../translations/en';
import { FileCard } from '../../../../ui/cards/FileCard';
import { BrandLineIcon } from '../../../../ui/pictures/BrandLineIcon';
import type { CommissionDocument } from '../ServiceCommissionsApi';

interface DocumentsTagComponentProps {
  title: TranslationKey;
  /**
   * Shown in the order given. A document's `id_archivo` is its list key, with its position as the
   * fallback when the id is null or missing.
   */
  documents: readonly CommissionDocument[];
  /** A line parts it from what follows. */
  isFirst: boolean;
  onPressDownload: (document: CommissionDocument) => void;
  onPressDelete: (document: CommissionDocument) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.medium, color: colors.general_1 },
    files: { gap: dimensions.margin_m },
    /** As wide as the screen. */
    line: {
      height: dimensions.border_m,
      marginTop: dimensions.margin_l,
      marginHorizontal: -dimensions.margin_m,
      backgroundColor: colors.general_3,
    },
  });

/** The documents of a trip that come from one side. */
export function DocumentsTagComponent({
  title,
  documents,
  isFirst,
  onPressDownload,
  onPressDelete,
}: DocumentsTagComponentProps) {
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The `eliminar` flag needs two tests because the string '0' is truthy in JavaScript: undefined,
  // null, '' and '0' all hide the delete button, while '1' shows it.
  return (
    <View testID="DocumentsTagComponent">
      <Text style={styles.title} accessibilityRole="header">
        {t(title)}
      </Text>
      <BrandLineIcon />
      <View style={styles.files}>
        {documents.map((document, index) => (
          <FileCard
            key={document.id_archivo ?? index}
            title={document.descripcion}
            fileText={document.nombre}
            fileSize={document.archivo_size}
            reasonText={document.motivo}
            onlyDate={parseFullDateReducedFormat(toQumoDate(document.fecha_insercion, zone))}
            showDownload
            onPressDownload={() => onPressDownload(document)}
            showDelete={!!document.eliminar && document.eliminar !== '0'}
            onPressDelete={() => onPressDelete(document)}
          />
        ))}
      </View>
      {isFirst && <View style={styles.line} />}
    </View>
  );
}
