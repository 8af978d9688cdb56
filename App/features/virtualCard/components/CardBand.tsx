/*
 * Renders the coloured top of the card: a background picture, then the clock, the optional logo,
 * the photo and the name, and last a curve in the page's colour that cuts the lower edge. The
 * photo is either a web address or base64 data, as `urlFoto` tells. A missing photo and one that
 * fails to load both end in the default picture.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { secureAddress } from '../../../platform/allowedLink';
import { useScreenWidth } from '../../../ui/hooks/useScreenWidth';
import { DefaultPhoto } from '../../../ui/pictures/DefaultPhoto';
import type { VirtualCardData } from '../readCard';
import { CardClock } from './CardClock';

/**
 * The curve's height as a share of its width: on a screen 360 wide it is 360 * 11 / 120 = 33 high.
 */
const CURVE_RATIO = 11 / 120;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    band: { backgroundColor: colors.primary, overflow: 'hidden' },
    background: { position: 'absolute', top: 0, left: 0 },
    content: { alignItems: 'center', gap: dimensions.margin_s, padding: dimensions.margin_m, paddingBottom: 0 },
    photo: {
      width: dimensions.size_96,
      height: dimensions.size_96,
      borderRadius: dimensions.size_96 / 2,
      borderWidth: dimensions.icons_stroke_width_xlarge,
      borderColor: colors.white,
      backgroundColor: colors.general_3,
      marginRight: 0,
    },
    // A part of a pixel would show the band again under its curve.
    curve: { marginBottom: -1 },
    name: { ...fonts.title2, color: readableColor(colors.white, colors.primary), textAlign: 'center' },
  });

/** The holder on the university's colour, under a clock. */
export function CardBand({ card: { extnya, foto, urlFoto, showLogo } }: { card: VirtualCardData }) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const width = useScreenWidth();
  // The band's own height depends on its content, so the background is drawn as high as the
  // window, and `overflow: 'hidden'` cuts off what goes beyond the band.
  const { height } = useWindowDimensions();
  // Set by the first failed load and not reset here, so the default picture stays for as long as
  // the band is mounted.
  const [isBroken, setIsBroken] = useState(false);
  // Turns null into undefined, for the properties that take an optional text.
  const name = extnya ?? undefined;
  return (
    <View style={styles.band}>
      <images.background width={width} height={height} style={styles.background} />
      <View style={styles.content}>
        <CardClock />
        {showLogo && <images.universityLoginLogoWhite width={dimensions.size_56} height={dimensions.size_56} />}
        {foto && !isBroken ? (
          <Image
            source={urlFoto ? secureAddress(foto) : `data:image/jpeg;base64,${foto}`}
            // People's photos don't stay on the phone.
            cachePolicy="memory"
            onError={() => setIsBroken(true)}
            accessible
            accessibilityLabel={name}
            style={styles.photo}
          />
        ) : (
          <DefaultPhoto size={dimensions.size_96} namePhoto={name} style={styles.photo} />
        )}
        <Text style={styles.name}>{extnya}</Text>
      </View>
      <View style={styles.curve}>
        <images.reverseCurve width={width} height={width * CURVE_RATIO} fill={colors.general_background} />
      </View>
    </View>
  );
}
