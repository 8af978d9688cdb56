/*
 * Lists the files of a milestone as cards under a heading. Each card hands its own file or file
 * code back through the callbacks, and the component neither sends requests nor keeps state. The
 * screen withholds the callbacks for upload and delete while a change is running.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { FileCard } from '../../../../ui/cards/FileCard';
import type { Code, MilestoneFile } from '../MilestonesApi';

interface MilestoneFilesProps {
  files: readonly MilestoneFile[];
  onPressDownload: (file: MilestoneFile) => void;
  /** Absent while none can be replaced or deleted. */
  onPressUpload?: (code?: Code) => void;
  /**
   * Gets the whole file, where uploading gets just the code, because the screen also passes on a
   * description or name of what is deleted.
   */
  onPressDelete?: (file: MilestoneFile) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    files: { margin: dimensions.margin_m, marginBottom: 0, gap: dimensions.margin_m },
    title: { ...fonts.medium, color: colors.general_1 },
  });

/** The files of a milestone. Each can be replaced. */
export function MilestoneFiles({ files, onPressDownload, onPressUpload, onPressDelete }: MilestoneFilesProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.files}>
      <Text style={styles.title} accessibilityRole="header">
        {t('milestones_files')}
      </Text>
      {files.map((file, index) => {
        // Undefined when parametros is null or missing.
        const code = file.parametros?.codigo_archivo;
        // An absent callback is passed on as undefined. Wrapping it regardless would give the card
        // a function that throws when pressed. Downloading has no such condition.
        return (
          <FileCard
            key={index}
            title={file.descripcion}
            fileText={file.nombre}
            reasonText={file.motivo}
            dateText={file.fecha_subida}
            showDelete
            showUpload
            showDownload
            onPressDelete={onPressDelete && (() => onPressDelete(file))}
            onPressUpload={onPressUpload && (() => onPressUpload(code))}
            onPressDownload={() => onPressDownload(file)}
          />
        );
      })}
    </View>
  );
}
