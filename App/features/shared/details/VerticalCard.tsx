/*
 * Lays out a scrolling page whose picture is taken out of the flow at the top of the content, so
 * it scrolls away together with the panel that holds the children. Later siblings are drawn over
 * earlier ones, which puts the buttons and the panel above the picture. The loading sign lies
 * outside the scroll view and covers the children instead of replacing them.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { CircleButtonsHeader } from '../../../ui/headers/CircleButtonsHeader';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { RemoteImage } from '../../../ui/pictures/RemoteImage';
import { ScreenView } from '../../../ui/screens/ScreenView';

interface VerticalCardProps {
  children: ReactNode;
  image?: string | null;
  loading: boolean;
  shareUrl: string;
  /**
   * Goes to the panel, after its own styles and so able to override them, not to the scroll view's
   * content container.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * The panel's margin is one corner radius less than the picture's height, so that the picture
 * shows behind the rounded corners: 300 and a radius of 20 give 280.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1 },
    image: { position: 'absolute', top: 0, left: 0, right: 0, height: dimensions.image_xxl },
    buttons: { position: 'absolute', left: 0, right: 0, paddingTop: dimensions.margin_m },
    panel: {
      flexGrow: 1,
      marginTop: dimensions.image_xxl - dimensions.border_radius_large,
      padding: dimensions.margin_m,
      borderTopLeftRadius: dimensions.border_radius_large,
      borderTopRightRadius: dimensions.border_radius_large,
      backgroundColor: colors.base,
    },
  });

/** The frame of a detail screen: a picture under round buttons, and a panel that overlaps it. */
export function VerticalCard({ children, image, loading, shareUrl, contentContainerStyle }: VerticalCardProps) {
  const styles = useStyles(getStyles);
  // With the safe area disabled below, the buttons need the top inset as their own margin.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenView disableSafeArea>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <RemoteImage address={image} style={styles.image} fallback={<View />} />
        <CircleButtonsHeader shareUrl={shareUrl} style={[styles.buttons, { marginTop: top }]} />
        <View style={[styles.panel, contentContainerStyle]}>{children}</View>
      </ScrollView>
      {loading && <Loading />}
    </ScreenView>
  );
}
