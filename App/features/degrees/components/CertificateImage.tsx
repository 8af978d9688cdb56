import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';

const getStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    /** The place that a lying sheet of paper needs, until the picture tells its own sides. */
    picture: { width: '100%', aspectRatio: Math.SQRT2 },
    measured: { backgroundColor: colors.white },
  });

interface CertificateImageProps {
  /** A PNG picture in base64; until it comes, its place stays free. */
  image: string | null;
}

export function CertificateImage({ image }: CertificateImageProps) {
  const styles = useStyles(getStyles);
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [failed, setFailed] = useState<string>();
  if (!image) return <View style={styles.picture} />;
  if (image === failed) return <ServiceErrorMessage />;
  return (
    <Image
      source={`data:image/png;base64,${image}`}
      cachePolicy="memory"
      onLoad={({ source }) => setAspectRatio(source.width / source.height)}
      onError={() => setFailed(image)}
      contentFit="contain"
      style={[styles.picture, aspectRatio !== undefined && [styles.measured, { aspectRatio }]]}
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('title')}
    />
  );
}
