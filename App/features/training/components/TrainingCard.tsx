/*
 * Puts a course into a list card: the shared content on top, which can be pressed, and below it
 * what suits the status. Available courses get their editions, requested ones the programme and
 * completed ones the certificate. The last two depend on a setting of the app, read from the
 * store.
 */
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Card } from '../../../ui/cards/Card';
import { CardBody } from '../../../ui/cards/CardBody';
import type { TrainingItem } from '../TrainingApi';
import { certificateOf, programmeOf } from '../trainingDocuments';
import type { TrainingStatus } from '../trainingSlice';
import { DocumentButton } from './DocumentButton';
import { TrainingAvailableEditions } from './TrainingAvailableEditions';
import { TrainingContent } from './TrainingContent';

interface TrainingCardProps {
  data: TrainingItem;
  status: TrainingStatus;
  /**
   * Belongs to the upper part of the card only; the editions and documents below have buttons of
   * their own.
   */
  onPress?: () => void;
}

/**
 * The card's own padding is removed, so the parts below the body bring theirs: more pads the
 * editions at the sides and the bottom, and document keeps a margin below the button.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    more: { paddingHorizontal: dimensions.margin_m, paddingBottom: dimensions.margin_m },
    document: { alignSelf: 'center', marginBottom: dimensions.margin_m },
  });

/** A course in a list. */
export function TrainingCard({ data, status, onPress }: TrainingCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The double negation turns a missing configuration, or one without a training section, into
  // false, so documents stay hidden until the setting is there.
  const showsDocuments = useAppSelector(({ config }) => !!config.appConfig?.training?.useTrainingDownload);
  // No handler is passed to the editions, so in a list they offer no place to ask for, at most
  // their programme. DocumentButton draws nothing when its lookup finds no document, so no further
  // check is needed here.
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="TrainingCard">
      <CardBody onPress={onPress}>
        <TrainingContent data={data} status={status} />
      </CardBody>
      {status === 'Available' && <TrainingAvailableEditions editions={data.ediciones} style={styles.more} />}
      <ActionSubject value={data.titulo_formacion}>
        {status === 'Requested' && showsDocuments && (
          <DocumentButton document={programmeOf(data)} style={styles.document} />
        )}
        {status === 'Completed' && showsDocuments && (
          <DocumentButton
            document={certificateOf(data)}
            label={t('training_download_certificate')}
            icon={images.download}
            style={styles.document}
          />
        )}
      </ActionSubject>
    </Card>
  );
}
