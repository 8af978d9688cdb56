import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { focusElement } from '../../../platform/accessibility';
import { useLatest } from '../../../ui/hooks/useLatest';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { maxSheetShare } from '../../../ui/sheets/SheetContent';
import { DefaultModal, type PlaceProps } from './DefaultModal';
import { EventModal } from './EventModal';

interface MapModalProps extends Omit<PlaceProps, 'data'> {
  isModalOpen: boolean;
  data?: PlaceProps['data'];
  /** How much of the map the risen sheet covers; nothing as soon as it falls. */
  onCover: (height: number) => void;
  /** The person closed it. */
  onRequestClose: () => void;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    box: {
      backgroundColor: colors.base,
      borderTopLeftRadius: dimensions.border_radius_large,
      borderTopRightRadius: dimensions.border_radius_large,
    },
  });

/** Each place is read from its beginning. */
function FocusedContent({ children }: { children: ReactNode }) {
  const content = useRef<View>(null);
  useEffect(() => focusElement(content), []);
  return (
    <View ref={content} tabIndex={-1}>
      {children}
    </View>
  );
}

/** The sheet with the place that was opened, beside which the map goes on working. */
export function MapModal({ isModalOpen, data, onCover, onRequestClose, ...actions }: MapModalProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { height } = useWindowDimensions();
  const modal = useRef<BottomModalHandle>(null);
  const sheet = useRef({ isShown: false, height: 0 });
  const latest = useLatest({ isModalOpen, height });

  // Any later, and the end of the former sheet could close this one.
  useLayoutEffect(() => {
    if (isModalOpen) modal.current?.open();
    else modal.current?.close();
  }, [isModalOpen]);

  const report = (changes: Partial<typeof sheet.current>) => {
    Object.assign(sheet.current, changes);
    const { isShown, height: laidOut } = sheet.current;
    // The map reaches under the round corners of the sheet.
    const most = latest.current.height * maxSheetShare({ besideScreen: true });
    onCover(isShown ? Math.max(0, Math.min(laidOut, most) - dimensions.google_map_padding) : 0);
  };
  useEffect(() => report({}), [height]);
  const leave = () => {
    report({ isShown: false });
    if (latest.current.isModalOpen) onRequestClose();
  };

  const place = [data?.entity, data?.nid ?? data?.id, data?.start_date, data?.latitude].join(' ');

  const Content = data?.entity === 'event' ? EventModal : DefaultModal;
  return (
    <BottomModal
      ref={modal}
      testID="MapModal"
      besideScreen
      disableSwipe
      contentKey={place}
      containerStyle={styles.box}
      onModalShow={() => report({ isShown: true })}
      onLayout={({ nativeEvent }) => report({ height: nativeEvent.layout.height })}
      onModalIsHiding={leave}
      onModalHide={leave}
    >
      {data && (
        <FocusedContent key={place}>
          <Content {...actions} data={data} />
        </FocusedContent>
      )}
    </BottomModal>
  );
}
