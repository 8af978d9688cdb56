/*
 * Shows one file of a record as a column of text lines beside a row of buttons. The props are
 * first turned into lines, the empty ones are dropped, and what remains is drawn with the first as
 * heading; the dates follow and are never the heading. The flags choose which buttons appear, and
 * the handlers what they do. The title, or else the file name, tells the buttons' screen reader
 * labels what they act on.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { qumoDateOld } from '../../core/clock';
import { parseFullDateReducedFormat, parseHour } from '../../core/DateUtils';
import { writeNumber } from '../../core/i18n/numbers';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { ActionSubject } from '../buttons/actionSubject';
import { DeleteButton } from '../buttons/DeleteButton';
import { DownloadButton } from '../buttons/DownloadButton';
import { UploadButton } from '../buttons/UploadButton';
import { Card } from './Card';
import { IconTextItem } from './IconTextItem';

type MaybeText = string | null | undefined;

export interface FileCardProps {
  title?: MaybeText;
  reasonText?: MaybeText;
  /** The name of the file. */
  fileText?: MaybeText;
  /** In kilobytes. */
  fileSize?: number | string | null;
  /** When it was uploaded; shown with the hour on the person's clock. */
  dateText?: MaybeText;
  /** A day that is shown as it is written. */
  onlyDate?: MaybeText;
  /**
   * The delete and upload buttons need both their flag and their handler: with the flag alone they
   * are drawn but disabled.
   */
  showDelete?: boolean;
  /** The button that replaces the file. */
  showUpload?: boolean;
  showDownload?: boolean;
  onPressDelete?: () => void;
  onPressUpload?: () => void;
  onPressDownload?: () => void;
  style?: StyleProp<ViewStyle>;
}

const PICTURES = ['jpg', 'jpeg', 'png'];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    heading: { ...fonts.medium, color: colors.general_1 },
    line: { ...fonts.regular, color: colors.general_2, lineHeight: dimensions.text_container_s },
    buttons: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_l },
  });

/**
 * Gives an empty string when the date yields no moment, which the caller then filters out, so no
 * lone dash is drawn.
 */
function writeMoment(date: MaybeText): string {
  const moment = qumoDateOld(date);
  return moment ? `${parseFullDateReducedFormat(moment)} - ${parseHour(moment)}` : '';
}

/** A file of a record, with what can be done with it. Its first text is the heading. */
export function FileCard({
  title,
  reasonText,
  fileText,
  fileSize,
  dateText,
  onlyDate,
  showDelete,
  showUpload,
  showDownload,
  onPressDelete,
  onPressUpload,
  onPressDownload,
  style,
}: FileCardProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Takes what follows the last dot, so "scan.v2.png" counts as a picture. Without a file name the
  // lookup finds nothing.
  const isPicture = PICTURES.includes(fileText?.split('.').at(-1) ?? '');
  // Zero is a real size and is kept, while null, undefined and an empty string add nothing. A size
  // of 120 becomes " - 120 kb".
  const size = fileSize || fileSize === 0 ? ` - ${writeNumber(fileSize)} kb` : '';
  // Filtering comes before the heading is chosen, so without a title the reason moves up, and
  // without both the file name does. The size is joined to the file name and vanishes with it,
  // even if fileSize is set.
  const lines: { text: string; icon?: IconComponent }[] = [
    { text: title ?? '' },
    { text: reasonText ? `${t('reason')}: ${reasonText}` : '' },
    { text: fileText ? fileText + size : '', icon: isPicture ? images.image : images.file },
  ].filter(({ text }) => text);
  // Both dates can appear, the upload moment first. They are kept apart from the other lines, so a
  // card with nothing but a date has no heading.
  const dates = [writeMoment(dateText), onlyDate].filter(Boolean);

  // A line with an icon goes to IconTextItem and is given no header role here, so a file name in
  // first place looks like a heading but isn't announced as one. The icon takes its colour from
  // the text's style, so the two match.
  const drawLine = ({ text, icon }: (typeof lines)[number], isHeading: boolean, key: string): ReactNode => {
    const look = isHeading ? styles.heading : styles.line;
    return icon ? (
      <IconTextItem key={key} icon={icon} iconColor={look.color} text={text} textStyle={look} />
    ) : (
      <Text key={key} accessibilityRole={isHeading ? 'header' : undefined} style={look}>
        {text}
      </Text>
    );
  };
  return (
    <Card containerStyle={style} contentStyle={styles.content} testID="FileCard">
      <View style={styles.texts}>
        {lines.map((line, index) => drawLine(line, index === 0, `line${index}`))}
        {dates.map((text, index) => drawLine({ text: text ?? '', icon: images.calendar }, false, `date${index}`))}
      </View>
      <ActionSubject value={title || fileText}>
        <View style={styles.buttons}>
          {showDelete && <DeleteButton onPress={onPressDelete} disabled={!onPressDelete} />}
          {showUpload && (
            <UploadButton
              icon={images.fileRefresh}
              iconSize={dimensions.icon_size}
              onPress={onPressUpload}
              disabled={!onPressUpload}
            />
          )}
          {showDownload && <DownloadButton onPress={onPressDownload} />}
        </View>
      </ActionSubject>
    </Card>
  );
}
