/*
 * Draws the top of the university's own page, the picture above the video. Either may be missing,
 * as a page with a video alone still counts as published.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '../../../core/theme/scaleSize';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { secureAddress } from '../../../platform/allowedLink';
import { VideoView } from '../../shared/details/VideoView';
import type { MyUniversityPage } from '../UniversityPagesApi';

/**
 * The picture has a height but no width: it stretches across the column, and `contain` fits it in
 * there without cropping.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    top: { gap: dimensions.margin_m, marginBottom: dimensions.margin_m },
    image: { height: scaleSize(82.5) },
    video: { borderRadius: dimensions.border_radius_regular },
  });

/** The university's emblem and its video. */
export function UniversityTop({ page: { image, corporate_video_link: video } }: { page: MyUniversityPage }) {
  const styles = useStyles(getStyles);
  // `!!` turns an empty address into false, since a bare string inside a `View` is an error in
  // React Native.
  return (
    <View style={styles.top}>
      {!!image && <Image source={secureAddress(image)} contentFit="contain" style={styles.image} />}
      {!!video && <VideoView source={video} style={styles.video} />}
    </View>
  );
}
