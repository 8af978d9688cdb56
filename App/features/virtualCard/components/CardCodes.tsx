/*
 * Shows the card's codes under a tab bar and lets the chosen one be enlarged. The selected tab
 * decides which field of the card becomes the text to encode, and that same text goes to the small
 * code and to its modal, so the two can't differ. The enlarge button opens whichever modal is
 * mounted.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { TabBar } from '../../../ui/chips/TabBar';
import { useScreenWidth } from '../../../ui/hooks/useScreenWidth';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { encodeQrCode } from '../../shared/encodeQrCode';
import { QrCode } from '../../shared/QrCode';
import { QrCodeModal } from '../../shared/QrCodeModal';
import { type VirtualCardData, VirtualCardTypes } from '../readCard';
import { BarCode } from './BarCode';
import { BarCodeModal } from './BarCodeModal';

/**
 * About 201.6; the QR code on the card and its modal get the same size.
 */
const QR_SIZE = 256 / 1.27;

/**
 * The colour is returned beside the styles because the button takes it as a property as well.
 */
const getStyles = (theme: Theme) => {
  const { dimensions } = theme;
  const color = accentColor(theme);
  return {
    color,
    ...StyleSheet.create({
      content: {
        alignItems: 'center',
        padding: dimensions.margin_m,
        paddingTop: dimensions.margin_s,
        gap: dimensions.margin_s,
      },
      enlarge: {
        alignSelf: 'flex-end',
        justifyContent: 'center',
        width: dimensions.size_40,
        height: dimensions.size_40,
        borderRadius: dimensions.size_40 / 2,
        borderWidth: dimensions.icons_stroke_width,
        borderColor: color,
      },
      page: { flex: 1 },
    }),
  };
};

/** The card's codes, one at a time; each can be shown on a page of its own. */
export function CardCodes({ card: { tabs, codbar, qr_static } }: { card: VirtualCardData }) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Leaves a margin on both sides: a screen of 360 with margins of 20 would give 320.
  const width = useScreenWidth() - 2 * dimensions.margin_l;
  // Starts on the first tab, so the order of `tabs` decides which code is seen first. A renewed
  // card doesn't move the selection.
  const [tab, setTab] = useState(tabs[0]);
  // One ref is enough for both modals, since only the selected tab's modal is mounted.
  const modal = useRef<BottomModalHandle>(null);
  // A card without codes has no tabs. This return must stay below the hooks, which have to run in
  // the same order at each render.
  if (!tab) return null;
  const isBarcode = tab.key === VirtualCardTypes.barcode;
  // A code can be a number, such as 77, while the encoders are given text. It is read from the
  // card and not from the tab, so a renewed card shows its new code under the tab already chosen.
  const code = String(isBarcode ? codbar : qr_static);
  // A barcode has its text beside it, which stands alone where there is no code.
  const canEnlarge = isBarcode || !!encodeQrCode(code);
  return (
    <>
      <TabBar tabs={tabs} onSelectTab={setTab} />
      <View style={styles.content}>
        {canEnlarge && (
          <Button
            icon={images.arrowResize}
            textIconColor={styles.color}
            accessibityText={tab.name}
            onPress={() => modal.current?.open()}
            style={styles.enlarge}
          />
        )}
        {isBarcode ? (
          <>
            <BarCode data={code} width={width} />
            <BarCodeModal ref={modal} data={code} width={width} />
          </>
        ) : (
          <>
            <QrCode text={code} size={QR_SIZE} />
            <QrCodeModal
              ref={modal}
              url={code}
              size={QR_SIZE}
              fullScreen
              showSubtitle={false}
              showButtonClose
              qrStyle={styles.page}
            />
          </>
        )}
      </View>
    </>
  );
}
